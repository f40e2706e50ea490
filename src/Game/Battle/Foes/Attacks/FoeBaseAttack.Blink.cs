namespace Game.Battle;

/// <summary>In some attacks the foe vanishes and appears elsewhere.</summary>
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

    /// <summary>How many entries of <c>moveDistance</c> the foe's next blink moves on. Some attacks count as two blinks.</summary>
    protected virtual int CountedBlinks => 0;

    // For attacks that do something more while the foe vanishes, stays away, appears, and stands there again.
    public virtual void BlinkObject_RunDisappearAction() { }

    public virtual void BlinkObject_RunWaitAction() { }

    public virtual void BlinkObject_RunAppearAction() { }

    public virtual void BlinkObject_RunStayAction() { }

    public virtual void BlinkObject_UpdateDisappearAction(float dt) { }

    public virtual void BlinkObject_UpdateWaitAction(float dt) { }

    public virtual void BlinkObject_UpdateAppearAction(float dt) { }

    public virtual void BlinkObject_UpdateStayAction(float dt) { }

    private void StartBlink()
    {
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
}
