/*
 * Runs one blade through its phases and keeps the slashes that it sends out. Begin enters Effect,
 * which leads to Appear; then Prepare, PrepareOver, Stay, StayOver and Check repeat until
 * triggerCount is reached, and Disappear and Over end the run and call TellOver. EnterPhase does
 * what a phase needs once, and UpdateBlade picks the next phase each frame, except that Stay waits
 * for an event of the animation. The slashes have a life of their own: update drives them even
 * when the blade is gone.
 */
namespace Game.Battle;

/// <summary>
/// A great blade fades in at the edge of the screen behind the hero, and each of its swings sends a slash across the field.
/// </summary>
public sealed class EquipmentSkill33003 : EquipmentSkill
{
    private const float FadeTime = 0.5f;
    private const float SearchInterval = 0.1f;
    private const float FollowSpeed = 30;
    private const float SlashBehind = 7.5f;

    private readonly List<EquipmentSkill33003SaObject> _saObjs = [];
    private SkeletonAnimation _bladeSa = null!;
    private Foe? _enemy;
    private Vector2 _enmeyXY;
    private float attackScaleX = 1;
    private float slashHeight;
    private int _currentTriggerCount;

    public EquipmentSkill33003Status skillStatus
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    /// <summary>
    /// Looks at the blade alone; slashes that are still in _saObjs don't count.
    /// </summary>
    public override bool checkNormalOverByDeleteDirty => skillStatus == EquipmentSkill33003Status.None;

    /// <summary>
    /// When the foe is no longer active, the place last noted in PrepareOver stands in for his.
    /// </summary>
    public Vector2 enemyVec => _enemy is { active: true } ? _enemy.footCenter : _enmeyXY;

    /// <summary>Where the blade stands, in the space of the screen's effect layer.</summary>
    public Vector2 targetVec => UIRoot.Instance.ConvertTo(
        new Vector2(UIRoot.Instance.Width * (attackScaleX > 0 ? 0.1f : 0.9f), UIRoot.Instance.Height / 2), mainNode.effectLayer);

    private Graph Holder => _bladeSa.graph!;

    private Phases<EquipmentSkill33003Status> Phase => field ??= new(EnterPhase);

    private PhaseClock Clock => Phase.Clock;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        _bladeSa =
            SkeletonAnimation_Init.getSkeletonAnimationGGraph(equipmentIns.instance.low ? "eft_skill_29" : "eft_skill_14")!;
        _bladeSa.setAttachment("blade", $"blade{equipmentIns.config.id}");
        Holder.Visible = false;
        mainNode.effectLayer.AddChild(Holder);
        Scope.Defer(Holder.Dispose);
        Scope.Listen(_bladeSa.state, it => it.EventReached += (_, _, happened) =>
        {
            // UpdateBlade has no way out of Stay, so this event leads on to StayOver. The check of
            // the phase keeps the same event from sending a slash at another time.
            if (happened.Name == "event.atk.trigger" && skillStatus == EquipmentSkill33003Status.Stay)
                skillStatus = EquipmentSkill33003Status.StayOver;
        });
    }

    public override void waveOverEvent()
    {
        // Depends on the order of the enum: phases 1 to 6 are cut short, while Check, Disappear
        // and Over run on.
        if (skillStatus is >= EquipmentSkill33003Status.Effect and <= EquipmentSkill33003Status.StayOver)
            skillStatus = EquipmentSkill33003Status.Disappear;
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (skillStatus != EquipmentSkill33003Status.None)
            UpdateBlade(dt);
        foreach (var slash in _saObjs)
            slash.update(dt);
        _saObjs.RemoveAll(static slash => slash.over);
    }

    public override void stop(bool dispose)
    {
        // The slashes aren't registered with Scope here, so they have to be stopped one by one.
        _saObjs.ForEach(static slash => slash.stop());
        _saObjs.Clear();
        base.stop(dispose);
    }

    protected override void Begin(ESkillEffectParameters? strike, float scale)
    {
        base.Begin(strike, scale);
        skillStatus = EquipmentSkill33003Status.Effect;
    }

    private void EnterPhase(EquipmentSkill33003Status phase)
    {
        switch (phase)
        {
            case EquipmentSkill33003Status.Effect:
                ShowSkill();
                _currentTriggerCount = 0;
                skillStatus = EquipmentSkill33003Status.Appear;
                break;

            case EquipmentSkill33003Status.Appear:
                // Facing is stored for the whole run and must be set before targetVec reads it
                // below. MathF.Abs removes the mirroring of an earlier run, so a scale of -2 with
                // a Facing of 1 becomes 2.
                _bladeSa.scaleX = MathF.Abs(_bladeSa.scaleX) * (attackScaleX = Facing);
                _bladeSa.setAlpha(0);
                (Holder.Visible, Holder.Position) = (true, targetVec);
                Hover(FadeTime);
                break;

            case EquipmentSkill33003Status.Prepare:
                // With the elapsed time equal to the length, the first search comes on the next
                // frame instead of 0.1 seconds later.
                Clock.Elapsed = Clock.Length = SearchInterval;
                break;

            case EquipmentSkill33003Status.PrepareOver:
                _enmeyXY = _enemy!.footCenter;
                slashHeight = _enmeyXY.Y;
                break;

            case EquipmentSkill33003Status.Stay:
                Clock.Length = _bladeSa.setAnimation(_currentTriggerCount % 2 == 0 ? "atk1" : "atk2", false);
                break;

            case EquipmentSkill33003Status.StayOver:
                addSkillSa();
                break;

            case EquipmentSkill33003Status.Check:
                // Clock.Length still holds the swing's length until Hover replaces it. An interval
                // of 1 after a swing of 0.7 leaves a pause of 0.3, and a swing longer than the
                // interval leaves none.
                Hover(Math.Max(SkillConfig.interval - Clock.Length, 0));
                break;

            case EquipmentSkill33003Status.Disappear:
                Hover(FadeTime);
                break;

            case EquipmentSkill33003Status.Over:
                Holder.Visible = false;
                skillStatus = EquipmentSkill33003Status.None;
                TellOver();
                break;
        }
    }

    private void UpdateBlade(float dt)
    {
        var arrived = updateFollow(dt);
        // Passed isn't called in Stay, so the wait in StayOver is counted from the animation's
        // beat and not from the start of the swing.
        var passed = skillStatus != EquipmentSkill33003Status.Stay && Clock.Passed(dt);
        if (skillStatus is EquipmentSkill33003Status.Appear or EquipmentSkill33003Status.Disappear)
        {
            var share = Math.Min(Clock.Elapsed / FadeTime, 1);
            _bladeSa.setAlpha(skillStatus == EquipmentSkill33003Status.Appear ? share : 1 - share);
        }

        if (skillStatus == EquipmentSkill33003Status.PrepareOver)
            _enmeyXY = enemyVec;

        // FindEnemy runs only when the search interval has passed. With a triggerCount of 3, the
        // counts 1 and 2 lead to Check, and at 3 the blade disappears.
        skillStatus = skillStatus switch
        {
            EquipmentSkill33003Status.Appear or EquipmentSkill33003Status.Check when passed => EquipmentSkill33003Status.Prepare,
            EquipmentSkill33003Status.Prepare when passed && FindEnemy() => EquipmentSkill33003Status.PrepareOver,
            EquipmentSkill33003Status.PrepareOver when arrived => EquipmentSkill33003Status.Stay,
            EquipmentSkill33003Status.StayOver when passed =>
                ++_currentTriggerCount < skillIns.triggerCount
                    ? EquipmentSkill33003Status.Check : EquipmentSkill33003Status.Disappear,
            EquipmentSkill33003Status.Disappear when passed => EquipmentSkill33003Status.Over,
            var same => same,
        };
    }

    private bool FindEnemy()
    {
        // Starts the wait for the next try, in case this one finds nobody.
        Clock.Elapsed = 0;
        if (_enemy is not { assailable: true })
            _enemy = hero.findFrontTargetByFaceDirection(AnyFoe);
        return _enemy != null;
    }

    /// <returns>Whether the blade has reached its place, which moves when the window is resized.</returns>
    private bool updateFollow(float dt)
    {
        var way = targetVec - Holder.Position;
        var distance = way.Length();
        // This also keeps the division below from a distance of zero. A frame of 0.1 seconds moves
        // the blade by 3 units at most, and never past its place.
        if (distance < 0.5f)
            return true;

        Holder.Position += way / distance * Math.Min(distance, dt * FollowSpeed);
        return false;
    }

    private void Hover(float seconds)
    {
        _bladeSa.setAnimation("hold", true);
        Clock.Length = seconds;
    }

    private void addSkillSa()
    {
        // For a hero at X 20 who faces right, the slash starts at 12.5. Its start, direction and
        // wounds are captured at the swing, so the shot uses them even if the foe has moved by the
        // time the slash object calls the function.
        var from = new Vector2(hero.footCenter.X - SlashBehind * attackScaleX, slashHeight);
        var (radian, dots) = (RadianOf(enemyVec.X - from.X), weaponDots);
        _saObjs.Add(new EquipmentSkill33003SaObject(hero, from, attackScaleX, () =>
        {
            var shot = ShotFrom(from, radian);
            shot.locus!.moveRange = shot.config.moveRange;
            (shot.dots, shot.dotSource, shot.damageType) = (dots, DotSource.Skill, DamageType.Multiple);
            hero.createBullet(shot);
            GameSoundManager.playSFX("Julangdaofa");
        }));
    }
}

public enum EquipmentSkill33003Status
{
    None = 0,
    Effect = 1,
    Appear = 2,

    /// <summary>The blade looks for a foe.</summary>
    Prepare = 3,

    PrepareOver = 4,

    /// <summary>The blade swings, and waits for its animation's beat.</summary>
    Stay = 5,

    StayOver = 6,

    /// <summary>The pause between two swings.</summary>
    Check = 7,

    Disappear = 8,
    Over = 9,
}
