namespace Game.Battle;

/// <summary>Settings of <see cref="Foe90Attack13"/>.</summary>
public sealed class Foe90Attack13Config : FoeAttackConfig
{
    public float moveSpeed { get; private set; }

    /// <summary>Seconds below the ground.</summary>
    public float digTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        moveSpeed = parameters.floatValue("moveSpeed");
        digTime = parameters.floatValue("digTime");
    }
}
