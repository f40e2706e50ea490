/*
 * Attacks for the hero at intervals while the player has this switched on and the system is
 * unlocked. startAutoAttack restores the saved choice and hooks up the events, then
 * updateAutoAttack counts time in each update and calls autoAttack when an attack is due. Two
 * counters share the work: one runs towards the next attack, the other measures how long the
 * player has been idle in manual mode. Every change of mode goes through the autoAttacking setter,
 * which keeps the button, the saved choice and the counters in step.
 */
namespace Game.Battle;

/// <summary>The hero's automatic attacks, if the player allows them.</summary>
public sealed partial class BattleObject
{
    private const int TogglingSkillOrder = 3;
    private const string HeroAttack = "HeroAttack";

    /// <summary>Seconds without a touch after which automatic attacks begin. The value means never.</summary>
    public const float triggerAutoAttackDelay = 9999;

    /// <summary>Seconds without a strike after which the button calls when the hero is hit.</summary>
    private const float IdleTime = 2;

    /// <summary>Until this stage, a notice tells the player that his strike has ended the automatic attacks.</summary>
    private const int StagesWithNotice = 40;

    /// <summary>
    /// Written only by the setter of autoAttacking, since a direct change would leave the button
    /// and the saved choice behind.
    /// </summary>
    private bool _autoAttacking;
    private float currentAutoAttackDelay;
    private float curTriggerAutoAttackDelay;
    /// <summary>
    /// Set when the toggling skill takes effect, and used up by the next automatic attack if the
    /// player allows weapon changes.
    /// </summary>
    private bool needToggleWeapon;

    public event Action? changeToAutoAttackAction;

    public event Action? changeToManualAttackAction;

    /// <summary>The target of the next automatic attack.</summary>
    public Foe? autoAttackTarget { get; private set; }

    public bool autoAttackSelectBossFirst => mainData.settingData.autoAttackBoss;

    public bool canAttack => isProgress && heroIns.active && !disbaleAttack;

    public bool autoAttacking
    {
        get => _autoAttacking;
        set
        {
            // An unchanged value raises no event and leaves the counters alone, which is why
            // EndAutoAttack and startAutoAttack reset them on their own.
            if (_autoAttacking == value)
                return;

            _autoAttacking = value;
            if (value)
                mainData.completeGuide(GuideId.AutoAttack);
            mainNode.battleUINode.autoAttackNode.status.SelectedIndex = value ? 1 : 0;
            needToggleWeapon = false;
            resetAutoAttackDelay();
            mainData.setNeedAutoAttack(chapterMode, value);
            (value ? changeToAutoAttackAction : changeToManualAttackAction)?.Invoke();
        }
    }

    private UnlockSystemData AutoAttackUnlock => mainData.unlockSystemDataRoot.autoAttackUnlockData;

    /// <summary>The player strikes by hand.</summary>
    public void EndAutoAttack()
    {
        // Must come before the switch, because it reads the old mode. Without chapter data the
        // comparison is false and no notice appears.
        if (autoAttacking && mainData.chapterData?.maxStage < StagesWithNotice)
            Toast.Show("你一出手，自动就停。再点自动，他接着打");
        autoAttacking = false;
        resetAutoAttackDelay();
    }

    public void resetAutoAttackDelay() => currentAutoAttackDelay = curTriggerAutoAttackDelay = 0;

    /// <summary>Makes one attack, if there is a target.</summary>
    public void autoAttack()
    {
        if (!canAttack)
            return;

        // A target outlives a call only when the hero could not yet enter the attack state. It is
        // kept if it is still assailable and in front of him; otherwise the nearest one is sought.
        if (autoAttackTarget is not { assailable: true } || !hero.isFrontTarget(autoAttackTarget))
            autoAttackTarget = hero.findNearestTarget(autoAttackSelectBossFirst ? IgnoreObject.Default : IgnoreObject.DefaultNormal);
        if (autoAttackTarget == null)
        {
            hero.setNextStateNoTargetByAI();
            currentAutoAttackDelay = 0;
            return;
        }

        if (!hero.stateMachine.CanEnterState(HeroAttack))
            return; // he is still at something else and tries again in the next frame

        if (needToggleWeapon && mainData.settingData.autoToggleWeapon)
        {
            // Cleared before the other conditions are checked: if one of them forbids the change
            // now, it is dropped and not made up for later.
            needToggleWeapon = false;
            if (mainNode.uiNode.eduTab != EduTab.Equipment && hero.canToggle && stageObj.canToggleWeapon)
                mainData.setSuit(mainData.heroData, mainData.heroData.suitData?.next);
        }

        hero.setNextStateByAI(autoAttackTarget);
        // The counter restarts only here and when no target is found. After a refused attack it
        // stays above the limit, so the attack remains due.
        currentAutoAttackDelay = 0;
        autoAttackTarget = null;
    }

    public void autoAttackBtnEvent()
    {
        GuideDataHandler.PostNotification(GuideNotification.ClickAutoAttackBtnNotification);
        if (AutoAttackUnlock.isUnlock)
            autoAttacking = !autoAttacking;
        else
            Toast.ShowText(AutoAttackUnlock.getLockDesc(mainData));
    }

    private void startAutoAttack()
    {
        autoAttacking = mainData.getNeedAutoAttack(chapterMode);
        resetAutoAttackDelay();
        runScope.Listen(AutoAttackUnlock, it => it.unlockSystemAction += OnAutoAttackUnlocked);
        runScope.Listen(hero, it =>
        {
            it.eSkillEffectEvent += BattleObject_ESkillEffectEvent;
            it.hurtEvent += CallIfIdle;
        });
        reloadAutoAttackLockStatus();
    }

    private void updateAutoAttack(float dt)
    {
        // Both counters stand still while the hero cannot attack or the system is locked.
        if (!canAttack || !AutoAttackUnlock.isUnlock)
            return;

        if (autoAttacking)
        {
            // Attack speed shortens the wait: with attackSpeed 0.5 and a delay of 1.5, the counter
            // grows by 1.5 a second and an attack is due after one second.
            currentAutoAttackDelay += (hero.attackSpeed + 1) * dt;
            if (currentAutoAttackDelay >= heroIns.autoAttackDelay)
                autoAttack();
        }
        else
        {
            curTriggerAutoAttackDelay += dt;
            if (curTriggerAutoAttackDelay >= triggerAutoAttackDelay)
                autoAttacking = true;
        }
    }

    /// <summary>
    /// Relies on EndAutoAttack having reset the idle counter at the last strike. A hit 1.5 seconds
    /// later plays nothing, one after 2 seconds does, unless the animation is already running.
    /// </summary>
    private void CallIfIdle(UnitHurtParameters hit)
    {
        var call = mainNode.battleUINode.autoAttackNode.callAni;
        if (!autoAttacking && AutoAttackUnlock.isUnlock && curTriggerAutoAttackDelay >= IdleTime && !call.Playing)
            call.Play();
    }

    private void reloadAutoAttackLockStatus() =>
        mainNode.battleUINode.autoAttackNode.isUnlock.SelectedIndex = AutoAttackUnlock.isUnlock ? 1 : 0;

    private void OnAutoAttackUnlocked(UnlockSystemData unlocked)
    {
        reloadAutoAttackLockStatus();
        GuideAnimeManager.Instance.addAutoAttackUnlockAnime();
    }

    /// <summary>Changes the hero's weapon after a skill that is finished once it has taken effect.</summary>
    private void BattleObject_ESkillEffectEvent(EquipmentSkill skill, ESkillEffectParameters ps)
    {
        // In manual mode the weapon is left to the player, so the skill requests no change.
        if (skill.skillOrder == TogglingSkillOrder && autoAttacking)
            needToggleWeapon = true;
    }
}
