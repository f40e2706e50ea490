namespace Game.Battle;

/// <summary>Shots between charges.</summary>
public sealed partial class FoeDashAttack3ExtraConfig : FoeAttackConfig
{
    /// <summary>Charges after which the shots may come, counted from 0. One list is drawn for each attack.</summary>
    [Read] public List<List<int>> seq { get; private set; } = [];

    [Read] public List<Vector2> pos { get; private set; } = [];

    public BulletConfig? bulletConfig { get; private set; }

    [Read] public float probability { get; private set; } = 1;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
    }
}
