namespace Game.Battle;

/// <summary>What happens when a foe dies.</summary>
public sealed class FoeDeathConfig : NSConfigObject
{
    /// <summary>Coins fly out of the foe.</summary>
    public bool dropGoldAnime { get; private set; }

    public bool dropMuliGold { get; private set; }

    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        dropGoldAnime = parameters.boolValue("dropGoldAnime");
        dropMuliGold = parameters.boolValue("dropMuliGold");
        bulletConfig = parameters.bulletValue("bullet", -1);
    }
}
