namespace Game.Battle;

/// <summary>Shots between charges.</summary>
public sealed class FoeDashAttack3ExtraConfig : FoeAttackConfig
{
    /// <summary>Charges after which the shots may come, counted from 0. One list is drawn for each attack.</summary>
    public List<List<int>> seq { get; private set; } = [];

    public List<Vector2> pos { get; private set; } = [];

    public BulletConfig? bulletConfig { get; private set; }

    public float probability { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        seq = parameters.intListListValue("seq");
        pos = parameters.vec2ListValue("pos");
        bulletConfig = parameters.bulletValue("bullet");
        probability = parameters.floatValue("probability", 1);
    }
}
