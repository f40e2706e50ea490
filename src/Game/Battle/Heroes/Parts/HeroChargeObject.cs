namespace Game.Battle;

/// <summary>
/// The hero charges while the player fights by hand and he stands still: the first layer after a second, and two more after one
/// second each. Whatever he does ends the charge. This class only counts and raises events; skills that listen define the effect.
/// </summary>
public sealed class HeroChargeObject
{
    public const int maxChargeLayer = 3;
    private const float LayerTime = 1;
    private const float CrouchTime = 0.5f;

    private static readonly string[] Poses = ["charge2-1", "charge2-2", "charge2-3"];

    private readonly Scope scope = new();
    private Hero hero = null!;
    private bool crouched;

    public Action<HeroChargeObject>? beginChargeAction { get; set; }

    public Action<HeroChargeObject>? changeChargeLayerAction { get; set; }

    public Action<HeroChargeObject>? prepareEndChargeAction { get; set; }

    public Action<HeroChargeObject>? endChargeAction { get; set; }

    /// <summary>Called when the hero crouches; charging begins after a short delay.</summary>
    public Action<HeroChargeObject>? prepareChargeAction { get; set; }

    /// <summary>Called when the hero was disturbed before charging began.</summary>
    public Action<HeroChargeObject>? prepareChargeOverAction { get; set; }

    /// <summary>Whether at least one skill uses charges.</summary>
    public BoolObject effectObj { get; private set; } = new(false);

    public List<IHeroChargeObject> chargeObjs { get; } = [];

    /// <summary>The number of layers, from 0 to <see cref="maxChargeLayer"/>.</summary>
    public int chargeLayer { get; private set; }

    public bool inCharge => status is HeroChargeStatus.Stay or HeroChargeStatus.PrepareOver;

    public HeroChargeStatus status
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    private Phases<HeroChargeStatus> Phase => field ??= new(EnterPhase);

    public void startWithUnit(Hero hero)
    {
        this.hero = hero;
        effectObj = new BoolObject(false);
        scope.Listen(hero, it =>
        {
            it.touchAttackBtnAction += touchAttackBtnAction;
            it.enterDeathAction += enterDeathAction;
        });
        scope.Listen(hero.battleObject, it =>
        {
            it.changeToAutoAttackAction += changeToAutoAttackAction;
            it.changeToManualAttackAction += changeToManualAttackAction;
            it.waveOverEvent += BattleObject_waveOverEvent;
        });
        if (!hero.battleObject.autoAttacking)
            status = HeroChargeStatus.Prepare;
    }

    public void stop()
    {
        beginChargeAction = changeChargeLayerAction = prepareEndChargeAction = null;
        endChargeAction = prepareChargeAction = prepareChargeOverAction = null;
        scope.Clear();
    }

    public void enableUpdate(float dt)
    {
        if (!effectObj.result
            || hero.battleObject is not { autoAttacking: false, battleStatus: BattleStatus.WaveStay }
            || hero.currentState is not HeroHold)
        {
            return;
        }

        if (status == HeroChargeStatus.Over)
        {
            if (chargeObjs.TrueForAll(static skill => skill.canNext))
                status = HeroChargeStatus.Prepare;
            return;
        }

        Phase.Clock.Elapsed += dt;
        if (status == HeroChargeStatus.Prepare)
        {
            if (!crouched && Phase.Clock.Elapsed >= CrouchTime)
            {
                crouched = true;
                Pose(1);
                prepareChargeAction?.Invoke(this);
            }

            if (Phase.Clock.Elapsed >= LayerTime)
                status = HeroChargeStatus.Stay;
        }
        else if (status == HeroChargeStatus.Stay)
        {
            if (chargeLayer < maxChargeLayer && Phase.Clock.Elapsed >= LayerTime)
            {
                Phase.Clock.Elapsed = 0;
                SetLayer(chargeLayer + 1);
            }

            Pose(chargeLayer); // something else may have played meanwhile
        }
    }

    /// <summary>Called when the hero begins another action.</summary>
    public void prepareEndCharge() => End(byStay: true);

    /// <summary>Called when that action is over.</summary>
    /// <param name="byStay">Also ends a charge that no action has used.</param>
    public void endCharge(bool byStay) => End(byStay);

    private void End(bool byStay)
    {
        if (status == HeroChargeStatus.PrepareOver)
            status = HeroChargeStatus.Over;
        else if (status == HeroChargeStatus.Stay && byStay)
            status = HeroChargeStatus.PrepareOver;
        else if (status == HeroChargeStatus.Prepare)
            touchAttackBtnAction();
    }

    private void touchAttackBtnAction()
    {
        if (status != HeroChargeStatus.Prepare)
            return;

        Phase.Clock.Elapsed = 0;
        if (!crouched)
            return;

        crouched = false;
        prepareChargeOverAction?.Invoke(this);
    }

    private void changeToAutoAttackAction() => endCharge(true);

    private void changeToManualAttackAction() => status = HeroChargeStatus.Prepare;

    private void enterDeathAction()
    {
        if (inCharge)
            status = HeroChargeStatus.Over;
    }

    private void BattleObject_waveOverEvent()
    {
        prepareEndCharge();
        endCharge(false);
    }

    private void SetLayer(int layer)
    {
        if (chargeLayer == layer)
            return;

        chargeLayer = layer;
        crouched = layer > 0;
        if (layer == 0)
            return;

        Pose(layer);
        changeChargeLayerAction?.Invoke(this);
    }

    private void Pose(int layer)
    {
        // Doesn't replace a higher pose or an animation of a skill.
        if (hero.animeName != "skill1" && Array.IndexOf(Poses, hero.animeName) < layer - 1)
            hero.playAnime(Poses[layer - 1], true);
    }

    private void EnterPhase(HeroChargeStatus phase)
    {
        switch (phase)
        {
            case HeroChargeStatus.Prepare:
                SetLayer(0);
                break;

            case HeroChargeStatus.Stay:
                beginChargeAction?.Invoke(this);
                SetLayer(1);
                break;

            case HeroChargeStatus.PrepareOver:
                prepareEndChargeAction?.Invoke(this);
                break;

            case HeroChargeStatus.Over:
                endChargeAction?.Invoke(this);
                SetLayer(0);
                break;
        }
    }
}

public enum HeroChargeStatus
{
    None = 0,

    /// <summary>The hero stands still; charging has not begun.</summary>
    Prepare = 1,

    Stay = 2,

    /// <summary>The strike that uses the charge has begun.</summary>
    PrepareOver = 3,

    Over = 4,
}
