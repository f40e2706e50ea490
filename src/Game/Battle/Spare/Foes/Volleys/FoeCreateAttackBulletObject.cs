namespace Game.Battle;

/// <summary>
/// The timed shots of one attack, a row for each bullet configuration. The attack sets <see cref="needUpdate"/> when they are to begin.
/// It is a foe that runs them, not the attack, so they can outlast it.
/// </summary>
public sealed class FoeCreateAttackBulletObject
{
    private const float OverTheField = 3;
    private const float Down = 270;

    private FoeAttackBulletObject[] _bulletObjects = [];
    private bool onItsOwn;

    /// <summary>Called in every frame after the last shot.</summary>
    public event Action? updateOverEvent;

    public event Action<Unit>? createUnitEvent;

    /// <summary>Each row begins its <c>time</c> after the one before it has begun.</summary>
    public required IReadOnlyList<BulletConfig> createBulletConfigs { get; init; }

    public required FoeAttackConfig attackConfig { get; init; }

    /// <summary>The foe that runs the shots.</summary>
    public required Foe enemy { get; init; }

    /// <summary>The foe whose attack the shots belong to.</summary>
    public required Foe attackEnemy { get; init; }

    public HealthUnit? attackTarget { get; init; }

    /// <summary>How the shots are laid out, one of <see cref="FoeVolleyPattern"/>.</summary>
    public string? skillClass { get; init; }

    /// <summary>The place that some patterns count from.</summary>
    public Vector2 startVector { get; set; }

    /// <summary>The rows' timers run.</summary>
    public bool needUpdate { get; set; }

    public bool deleteLater { get; set; }

    /// <summary>A height above what the player sees.</summary>
    public float bulletStartY => enemy.battleObject.battleBox.Height + OverTheField;

    /// <summary>The foe that shoots. An avatar may be gone before all its shots are out.</summary>
    private Foe Shooter => attackEnemy.enable ? attackEnemy : enemy;

    public void start()
    {
        _bulletObjects = new FoeAttackBulletObject[createBulletConfigs.Count];
        var turn = 0f;
        for (var i = 0; i < _bulletObjects.Length; i++)
        {
            turn += createBulletConfigs[i].time;
            (_bulletObjects[i] = new FoeAttackBulletObject()).start(createBulletConfigs[i], turn, Create);
        }
    }

    public void update(float dt)
    {
        if (!needUpdate || deleteLater)
            return;

        foreach (var row in _bulletObjects)
            row.update(dt);
        if (Array.TrueForAll(_bulletObjects, static row => row.status == FoeAttackBulletObjectStatus.Over))
            updateOver();
    }

    public void updateOver()
    {
        deleteLater |= onItsOwn;
        updateOverEvent.Tell();
    }

    /// <summary>Starts all shots from the beginning again.</summary>
    public void reset()
    {
        foreach (var row in _bulletObjects)
            row.reset();
    }

    public void stop()
    {
        foreach (var row in _bulletObjects)
            row.stop();
        _bulletObjects = [];
    }

    /// <summary>The attack is over: this object ends with its last shot, or at once when it hasn't begun.</summary>
    public void Release()
    {
        onItsOwn = true;
        deleteLater |= !needUpdate;
    }

    private void Create(FoeAttackBulletObject row, FoeAttackCreateBulletParameters place)
    {
        if (attackTarget is not { enable: true } target || !enemy.active)
            return;

        var con = row.config;
        var fromStart = startVector + new Vector2(place.location, 0);
        switch (skillClass)
        {
            case FoeVolleyPattern.GroupShootFoeAttack:
                Rain(con, place, target);
                break;
            case FoeVolleyPattern.Foe24Attack12:
                Shoot(con, new Vector2(target.xy.X, BattleObject.groundY - con.height), Down);
                break;
            case FoeVolleyPattern.Foe24Attack11:
                Shoot(con, fromStart with { Y = BattleObject.groundY - con.height }, Down);
                break;
            case FoeVolleyPattern.Foe30Attack1:
                Shoot(con, Shooter.foeNode.getShootPos(enemy.battleScene.bulletNode), fromStart);
                break;
            case FoeVolleyPattern.Foe29Attack2:
                Shoot(con, fromStart, 0);
                break;
            case FoeVolleyPattern.Foe27Attack3:
                Announce(enemy.CreateIllusion(con.enemyId, new Vector2(target.xy.X + place.location, bulletStartY)));
                break;
        }
    }

    private void Rain(BulletConfig con, FoeAttackCreateBulletParameters place, HealthUnit target)
    {
        var middle = place.type == FoeAttackBulletLocationType.Foe
            ? enemy.xy.X + enemy.direction * place.location
            : target.xy.X + place.location;
        foreach (var x in FoeShots.Spread(con, middle))
        {
            // A shot that doesn't fly has its fall in its animation, and stands where it lands.
            if (con.speed > 0)
                Shoot(con, new Vector2(x, bulletStartY), target.center with { X = x });
            else
                Shoot(con, target.footCenter with { X = x }, 0);
        }
    }

    private void Shoot(BulletConfig con, Vector2 from, Vector2 to) =>
        Shoot(con, from, Vector2Convert.angle(from, to), FoeShots.Line(con, from, to));

    private void Shoot(BulletConfig con, Vector2 from, float angle, LocusData? way = null)
    {
        var shot = new BulletInstanceData(con, Shooter, from)
        {
            attackRate = con.attackRate * attackConfig.attackRate,
            angle = angle,
            locus = way,
        };
        Announce(Shooter.createBullet(shot));
    }

    private void Announce(Unit? made)
    {
        if (made != null)
            createUnitEvent.Tell(made);
    }
}
