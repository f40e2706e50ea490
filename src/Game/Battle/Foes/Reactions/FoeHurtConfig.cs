namespace Game.Battle;

/// <summary>What hitting a foe brings.</summary>
public sealed class FoeHurtConfig : NSConfigObject
{
    /// <summary>As much for its whole health, little by little.</summary>
    public float gold { get; private set; }

    public bool ignoreAttack { get; private set; }

    /// <summary>Coins fly out of it.</summary>
    public bool dropGoldAnime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        gold = parameters.floatValue("gold");
        ignoreAttack = parameters.boolValue("ignoreAttack");
        dropGoldAnime = parameters.boolValue("dropGoldAnime");
    }
}
