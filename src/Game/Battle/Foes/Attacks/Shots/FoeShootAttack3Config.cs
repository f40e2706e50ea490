namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBulletAttack3"/>.</summary>
public sealed class FoeShootAttack3Config : FoeShootAttackConfig
{
    public List<Vector2> bulletPos { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletPos = parameters.vec2ListValue("bulletPos");
    }
}
