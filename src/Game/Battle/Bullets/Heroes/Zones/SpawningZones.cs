namespace Game.Battle;

/// <summary>A zone under the hero that starts a spawner at every `bulletInterval` of its row while it stays.</summary>
public abstract class SpawningZoneBullet : JZBullet2
{
    private float untilSpawn;

    protected List<ZoneSpawner> createObjs { get; } = [];

    public void createBullet()
    {
        if (SourceHero is not { nodeExist: true } hero)
            return; // he has just been taken from the field

        var spawner = MakeSpawner();
        spawner.startWithUnit(hero, this, node.scale);
        createObjs.Add(spawner);
    }

    protected abstract ZoneSpawner MakeSpawner();

    protected override void enableUpdate(float dt)
    {
        if (status == ZoneStatus.Stay && (untilSpawn -= dt) <= 0)
        {
            untilSpawn = bulletConfig.bulletInterval;
            createBullet();
        }

        base.enableUpdate(dt);
        foreach (var spawner in createObjs)
            spawner.update(dt);
        createObjs.RemoveAll(static spawner => spawner.deleteLater);
    }

    protected override void pushExtraParts(bool dispose)
    {
        foreach (var spawner in createObjs)
            spawner.stop();
        createObjs.Clear();
        base.pushExtraParts(dispose);
    }
}

/// <summary>Throws bullets at the nearest foe.</summary>
public sealed class JZBullet4 : SpawningZoneBullet
{
    protected override ZoneSpawner MakeSpawner() => new JZBullet4CreateObject();
}

/// <summary>Drops bullets on the nearest foe, and fades only after the last of them.</summary>
public sealed class JZBullet7 : SpawningZoneBullet
{
    public override string? appearAnime => null;
    public override string stayAnime => "skill1down";
    public override bool needUpSa => true;

    protected override bool Busy => createObjs.Count > 0;

    protected override ZoneSpawner MakeSpawner() => new JZBullet7CreateObject();
}
