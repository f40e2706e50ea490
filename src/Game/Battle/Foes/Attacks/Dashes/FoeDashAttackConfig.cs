namespace Game.Battle;

/// <summary>Charges.</summary>
public class FoeDashAttackConfig : FoeAttackConfig
{
    /// <summary>Beyond its reach.</summary>
    public float distance { get; private set; }

    /// <summary>Seconds; above 0 they say how far it goes.</summary>
    public float duration { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        distance = parameters.floatValue("distance");
        duration = parameters.floatValue("duration");
    }
}
