namespace Game.Battle;

/// <summary>
/// Any attack could let the foe vanish and appear elsewhere, with <c>blink</c> in its settings. None does: those that do so are
/// <see cref="FoeBaseBlinkAttack"/>s or use <see cref="AttackBlink"/>.
/// </summary>
partial class FoeBaseAttack
{
    /// <summary>Lets the foe vanish and come back.</summary>
    public FoeBlinkObject? blinkObject { get; private set; }

    public virtual bool needBlink => config.blink;

    /// <summary>The attack itself ends the foe's reappearance.</summary>
    public virtual bool blinkCustomAppear => false;

    /// <summary>The attack itself chooses where the foe appears.</summary>
    public virtual bool blinkCustomMove => false;

    public virtual FoeBlinkObjectBlinkTiming BlinkTiming => FoeBlinkObjectBlinkTiming.Wait;

    public virtual string blinkDisappearAnime => "disappear";

    public virtual string blinkAppearAnime => "appear";

    public virtual float blinkWaitDelay => 0;

    // For attacks that do something more while the foe vanishes, stays away, appears, and stands there again.
    public virtual void BlinkObject_RunDisappearAction() { }

    public virtual void BlinkObject_RunWaitAction() { }

    public virtual void BlinkObject_RunAppearAction() { }

    public virtual void BlinkObject_RunStayAction() { }

    public virtual void BlinkObject_UpdateDisappearAction(float dt) { }

    public virtual void BlinkObject_UpdateWaitAction(float dt) { }

    public virtual void BlinkObject_UpdateAppearAction(float dt) { }

    public virtual void BlinkObject_UpdateStayAction(float dt) { }

    partial void StartBlink()
    {
        if (!needBlink)
            return;

        var blink = blinkObject = new FoeBlinkObject(enemy, attackTarget!, config)
        {
            customAppear = blinkCustomAppear,
            customBlinkMove = blinkCustomMove,
            blinkTiming = BlinkTiming,
        };
        blink.start();
        blink.statusActions[FoeBlinkObjectStatus.Disappear] += BlinkObject_RunDisappearAction;
        blink.statusActions[FoeBlinkObjectStatus.Wait] += BlinkObject_RunWaitAction;
        blink.statusActions[FoeBlinkObjectStatus.Appear] += BlinkObject_RunAppearAction;
        blink.statusActions[FoeBlinkObjectStatus.Stay] += BlinkObject_RunStayAction;
        blink.updateActions[FoeBlinkObjectStatus.Disappear] += BlinkObject_UpdateDisappearAction;
        blink.updateActions[FoeBlinkObjectStatus.Wait] += BlinkObject_UpdateWaitAction;
        blink.updateActions[FoeBlinkObjectStatus.Appear] += BlinkObject_UpdateAppearAction;
        blink.updateActions[FoeBlinkObjectStatus.Stay] += BlinkObject_UpdateStayAction;
        blink.disappearAnime = blinkDisappearAnime;
        blink.appearAnime = blinkAppearAnime;
        blink.waitDelay = blinkWaitDelay;
    }

    partial void UpdateBlink(float dt) => blinkObject?.update(dt);

    partial void StopBlink()
    {
        blinkObject?.stop();
        blinkObject = null;
    }
}
