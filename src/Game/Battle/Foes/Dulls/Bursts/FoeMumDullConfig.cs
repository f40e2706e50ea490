namespace Game.Battle;

/// <summary>Settings of <see cref="FoeMumDull"/>.</summary>
public sealed class FoeMumDullConfig : FoeBaseTouchyDullConfig
{
    public float runSpeed { get; private set; }

    public int enemyId { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        runSpeed = parameters.floatValue("runSpeed");
        enemyId = parameters.intValue("enemyId");
    }
}
