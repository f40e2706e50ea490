using Engine.Window;

namespace EducationUI;

/// <summary>A button that strikes to its side. If the hero can charge, he strikes when it is released, and holding it charges the strike.</summary>
public partial class AttackBtn
{
    private const string News = "ClickAttackBtnNotification";

    private float triggerTime;
    private float currentDelay;

    public BattleObject? battleObject { get; private set; }

    /// <summary>Whether a battle is running that uses it.</summary>
    public bool isVaild { get; private set; }

    /// <summary>Whether it is being held.</summary>
    public bool isLongPress { get; private set; }

    private Hero hero => battleObject!.hero;

    private float direction => page.SelectedPage == "left" ? -1 : 1;

    public void addBattleObject(BattleObject battleObject)
    {
        (this.battleObject, isVaild) = (battleObject, true);
        Keys = direction < 0 ? [Key.Left, Key.A] : [Key.Right, Key.D];
        TouchBegan.Add(touchBeginEvent);
        TouchEnded.Add(touchEndEvent);
    }

    public void removeBattleObject()
    {
        TouchBegan.Remove(touchBeginEvent);
        TouchEnded.Remove(touchEndEvent);
        (battleObject, isVaild) = (null, false);
    }

    public void update(float dt)
    {
        if (!isVaild || !isLongPress)
            return;

        currentDelay += dt;
        if (currentDelay >= triggerTime)
            triggerCharge();
    }

    public void reset() => (isLongPress, currentDelay) = (false, 0);

    private void touchBeginEvent()
    {
        battleObject!.mainNode.autoAttackPauseObj?.onClick();
        battleObject.EndAutoAttack();
        if (!battleObject.canAttack)
            return;

        GuideDataHandler.PostNotification(News);
        if (hero.stateMachine.currentState is { stateType: State.HeroCharge or State.HeroCharge2 } charge)
        {
            charge.attackBtnTouchBeginEvent(direction);
        }
        else if (hero.ins.canCharge)
        {
            (isLongPress, currentDelay, triggerTime) = (true, 0, hero.ins.triggerChargeTime);
        }
        else
        {
            triggerAttack();
        }

        hero.touchAttackBtn();
    }

    private void touchEndEvent()
    {
        if (!hero.ins.canCharge)
            return;

        switch (hero.stateMachine.currentState?.stateType)
        {
            case State.HeroCharge2:
                return;
            case State.HeroCharge:
                hero.stateMachine.attackBtnTouchEndEvent(direction);
                break;
            default:
                reset();
                triggerAttack();
                break;
        }

        hero.touchAttackBtnEnd();
    }

    private void triggerCharge()
    {
        reset();
        hero.triggerChargeState(direction);
    }

    private void triggerAttack()
    {
        hero.triggerAttackState(direction);
        (direction < 0 ? leftAni : rightAni).Play();
    }
}
