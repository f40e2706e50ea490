namespace Game.Battle;

/// <summary>Settings of <see cref="FoeJumpDull4"/>.</summary>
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
