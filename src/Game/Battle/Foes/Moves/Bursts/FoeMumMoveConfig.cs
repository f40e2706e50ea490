namespace Game.Battle;

/// <summary>Settings of <see cref="FoeMumMove"/>.</summary>
public sealed class FoeMumMoveConfig : FoeMoveConfig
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
