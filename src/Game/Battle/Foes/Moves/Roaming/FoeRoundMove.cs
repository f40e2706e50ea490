namespace Game.Battle;

/// <summary>
/// The foe zigzags across the field without end, faster when it is hit. Instead of attacking, it drops shots or summons others.
/// </summary>
public class FoeRoundMove : FoeMove
{
    /// <summary>The field is divided into this many columns. Each leg of the zigzag takes the foe to the next one.</summary>
    private const int WidthCount = 10;

    /// <summary>The foe turns within this share of the area's height from its upper or lower edge.</summary>
    private const float Band = 0.3f;

    private readonly PhaseClock haste = new();
    private bool hurries;
    private Rect area;
    private int direction;
    private Vector2 startPos;
    private float targetRadian;
    private float moveRange;

    public FoeRoundMoveConfig moveConfig => (FoeRoundMoveConfig)config;
    public float moveSpeed => config.speed * (hurries ? moveConfig.speedRate : 1);
    public override FoeMoveType moveType => FoeMoveType.Normal;

    public override void Update(float dt)
    {
        base.Update(dt);
        if (hurries && haste.Passed(dt))
            hurries = false;

        enemy.updateLinearVelocity(moveSpeed, targetRadian);
        if (Vector2.Distance(enemy.footCenter, startPos) > moveRange)
            BeginLeg();
        updateCheckAttackAction(dt);
    }

    public override void enterPrepareAction(State? previous)
    {
        hurries = false;
        findTarget();
        area = AreaOf(moveConfig.pos);
        direction = enemy.footCenter.X < attackTarget?.footCenter.X ? -1 : 1;
        BeginLeg();
    }

    public override void onUnitChanged() => target = battleObject.hero;

    public override void runOverAction()
    {
        enemy.resetAttackDelay();
        eventAtkTrigger();
        baseStatus = FoeMoveStatus.None;
    }

    public override void eventAtkTrigger()
    {
        var drop = moveConfig.moveObjs.Cycled(enemyData.cooldownIndex);
        if (drop?.bulletConfig is { } bullet)
            enemy.createBullet(createBulletInstance(bullet, enemy.footCenter));
        else
            Call(drop?.summon);
        enemyData.addCooldownIndex();
    }

    public override void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        if (hurries || !parameters.IsNormalAttack)
            return;

        hurries = true;
        haste.Start(moveConfig.speedTime);
    }

    protected virtual void PlayRun() => enemy.playAnime("walk1", true);

    /// <summary>Summons others, who leave by the far end of the field.</summary>
    protected virtual void Call(FoeSummonConfig? company)
    {
        if (Summon(company) is { } call)
            call.createUnitAction += (_, foe) =>
                foe.leaveDirection = foe.xy.X > foe.battleObject.heroMoveRect.Center.X ? Lowercase.Left : Lowercase.Right;
    }

    /// <summary>The area that these points span; without points, the whole field.</summary>
    private Rect AreaOf(List<Vector2> points)
    {
        if (points.Count == 0)
            return battleObject.edge.moveRect;

        var (least, most) = (points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));
        return new Rect(least.X, least.Y, most.X - least.X, most.Y - least.Y);
    }

    private void BeginLeg()
    {
        startPos = enemy.footCenter;
        var width = area.Width / WidthCount;
        var column = (int)((startPos.X - area.X) / width);
        if (direction > 0 ? column >= WidthCount - 1 : column <= 0)
            direction = -direction;

        var inset = FloatConvert.toCCRandom01(Band) * area.Height;
        var height = startPos.Y > area.Center.Y ? area.Y + inset : area.FarY - inset;
        var way = new Vector2(area.X + (column + direction + 0.5f) * width, height) - startPos;
        (targetRadian, moveRange) = (MathF.Atan2(way.Y, way.X), way.Length());
        PlayRun();
    }
}
