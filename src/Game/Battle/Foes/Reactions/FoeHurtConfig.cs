namespace Game.Battle;

/// <summary>What happens when a foe is hit.</summary>
public sealed class FoeHurtConfig : NSConfigObject
{
    /// <summary>Gold for the foe's whole health. Each hit drops its share of it.</summary>
    public float gold { get; private set; }

    public bool ignoreAttack { get; private set; }

    /// <summary>Coins fly out of the foe.</summary>
    public bool dropGoldAnime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        gold = parameters.floatValue("gold");
        ignoreAttack = parameters.boolValue("ignoreAttack");
        dropGoldAnime = parameters.boolValue("dropGoldAnime");
    }
}
