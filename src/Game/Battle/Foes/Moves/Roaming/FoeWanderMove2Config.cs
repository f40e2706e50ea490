namespace Game.Battle;

/// <summary>Settings of <see cref="FoeWanderMove2"/>.</summary>
public sealed class FoeWanderMove2Config : FoeMoveConfig
{
    public float escapeTime { get; private set; }

    public float holdTime { get; private set; }

    public FoeMoveHurtConfig? hurt { get; private set; }

    /// <summary>Always 0: no foe follows another one yet.</summary>
    public int followEnemy => 0;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        escapeTime = parameters.floatValue("escapeTime");
        holdTime = parameters.floatValue("holdTime");
        hurt = parameters.objectIfThere<FoeMoveHurtConfig>("hurt");
    }
}
