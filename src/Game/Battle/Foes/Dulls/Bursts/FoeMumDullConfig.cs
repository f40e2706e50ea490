namespace Game.Battle;

/// <summary>Settings of <see cref="FoeMumDull"/>.</summary>
public sealed class FoeMumDullConfig : FoeDullConfig
{
    public int triggerCount { get; private set; }

    public float runSpeed { get; private set; }

    public int enemyId { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        triggerCount = parameters.intValue("triggerCount");
        runSpeed = parameters.floatValue("runSpeed");
        enemyId = parameters.intValue("enemyId");
    }
}
