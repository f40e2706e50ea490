namespace Game.Battle;

/// <summary>Jumps away, and leaves shots behind.</summary>
public sealed class FoeJumpDull4Config : FoeJumpDull3Config
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public Foe66Attack4BulletGroupConfig bulletGroup { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullet");
        bulletGroup = parameters.objectValue<Foe66Attack4BulletGroupConfig>("bulletGroup");
    }
}
