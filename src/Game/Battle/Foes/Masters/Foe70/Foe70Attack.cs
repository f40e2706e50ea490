namespace Game.Battle;

/// <summary>The drinker staggers through a series of lunges. Some of them go away from the hero.</summary>
public sealed class Foe70Attack : Foe70BaseStagger
{
    public new Foe70AttackConfig config => (Foe70AttackConfig)base.config;

    protected override Foe70Attack1Config Combo => config;

    public override void prepare()
    {
        if (config.count1 >= 1)
            _atkCount = IC.GetRandom(config.count1, Math.Max(config.count, config.count1));
        base.prepare();
    }

    public override void runPrepareAction()
    {
        var turn = config.select == FoeSelectAttackType.random ? IntConvert.toCCRandomIndex(Combo.Times.prepareTimes.Count) : _currentCount;
        WindUpFacing(FloatConvert.toCCRandom01(1) > config.probability ? -Shots.Side : Shots.Side, turn);
    }

    public override void runAtkAction()
    {
        var length = Lunge();
        FitAnimation(length, Clock.Length);
    }
}

/// <summary>
/// A series of lunges whose directions are configured: as at first, the opposite way, towards the hero or away from him.
/// </summary>
public class Foe70Attack1 : Foe70BaseStagger
{
    private const int Aimed = 2;

    private int baseDirection;

    public override float attackRange => base.attackRange + Combo.moveDistance.Cycled(_currentCount % Poses);

    protected override Foe70Attack1Config Combo => (Foe70Attack1Config)config;

    public override void runPrepareAction()
    {
        _atkCount = Combo.count;
        enemyData.atkSkillObj.damageRange = Combo.range;
        if (baseDirection == 0)
            baseDirection = -Shots.Side;
        var entry = Combo.direction.AtOrLast(_currentCount);
        WindUpFacing((Math.Abs(entry) == Aimed ? -Shots.Side : baseDirection) * (entry < 0 ? -1 : 1), _currentCount);
    }

    /// <summary>A strike with a configured time keeps the animation speed of its wind-up.</summary>
    public override void runAtkAction()
    {
        if (Combo.Times.atkTimes.AtOrLast(_currentCount) <= 0)
            enemy.timeScaleRate = 1;
        Lunge();
    }
}

/// <summary>Three sets of animations in turn, each with its own wind-up, mark and length of the lunge.</summary>
public abstract class Foe70BaseStagger : FoeAttack
{
    protected const int Poses = 3;

    private Vector2 _targetPos;
    private float _moveSpeed;

    protected override bool WindsUpAgain => true;

    protected abstract Foe70Attack1Config Combo { get; }

    public override void FoeMoveObject_UpdateStay(float dt) => enemy.updateLinearVelocity(_moveSpeed, _targetPos, fixAngle: false);

    /// <param name="facing">1 for right, -1 for left.</param>
    /// <param name="turn">Index into the lists of times.</param>
    protected void WindUpFacing(int facing, int turn)
    {
        BeginWindUp();
        if (Combo.ignoreHitfly || Combo.resetHitflyState)
            enemy.disableHitFlyByState = Combo.ignoreHitfly;
        enemyNode.setDirection(facing);
        var way = Combo.moveDistance[_currentCount % Poses];
        (_targetPos, _moveSpeed) = (enemy.footCenter + new Vector2(facing * way, 0), way / Combo.moveTime);
        WarnAhead(Capped(Combo.Times.warningTimes.AtOrLast(turn)), attackRange);
        Clock.Start(Capped(Combo.Times.prepareTimes.AtOrLast(turn)));
        Play($"atkpre{_currentCount % Poses + 1}", Clock.Length);
        if (Clock.Length == 0)
            status = FoeAttackStatus.Stay;
    }

    /// <returns>The length of the animation, in seconds.</returns>
    protected float Lunge()
    {
        resetHurtId();
        enemy.disableHitFlyByState = true;
        _moveObject!.StopAfter(Combo.moveTime);
        atkMoveStart();
        var length = enemy.playAnime($"atk{_currentCount % Poses + 1}", false);
        Clock.Start(Combo.Times.atkTimes.AtOrLast(_currentCount++) is > 0 and var seconds ? seconds : length);
        return length;
    }
}
