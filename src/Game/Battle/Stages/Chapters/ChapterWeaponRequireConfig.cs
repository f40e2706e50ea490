namespace Game.Battle;

/// <summary>
/// How much stronger foes are from a stage on at which the player should have better weapons, or better means against many foes.
/// </summary>
public sealed class ChapterWeaponRequireConfig : NSConfigObject
{
    /// <summary>The first stage for which this counts, from 1.</summary>
    public int startWave { get; private set; }

    public double healthRate { get; private set; } = 1;

    public double attackRate { get; private set; } = 1;

    public float clearRate { get; private set; } = 1;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        startWave = parameters.intValue("startWave");
        healthRate = parameters.doubleValue("healthRate", 1);
        attackRate = parameters.doubleValue("attackRate", 1);
        clearRate = parameters.floatValue("clearRate", 1);
    }
}
