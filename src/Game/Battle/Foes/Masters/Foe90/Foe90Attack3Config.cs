namespace Game.Battle;

/// <summary>Lunges of <c>speed</c> times <c>moveTime</c>.</summary>
public sealed class Foe90Attack3Config : FoeAttackConfig
{
    /// <summary>One is drawn for each: 1 is towards the hero, -1 away.</summary>
    public List<float> direction { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        direction = parameters.oneOrMoreFloats("direction", 1);
    }
}
