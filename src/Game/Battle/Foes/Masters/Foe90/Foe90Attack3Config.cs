namespace Game.Battle;

/// <summary>Settings of <see cref="Foe90Attack3"/>. A lunge is <c>speed</c> times <c>moveTime</c> long.</summary>
public sealed class Foe90Attack3Config : FoeAttackConfig
{
    /// <summary>Directions of a lunge, of which one is drawn: 1 towards the hero, -1 away from him.</summary>
    public List<float> direction { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        direction = parameters.oneOrMoreFloats("direction", 1);
    }
}
