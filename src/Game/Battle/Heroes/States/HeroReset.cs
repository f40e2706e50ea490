/*
 * Lifts the hero, keeps him afloat while the place changes, and sets him down for his reward.
 * Timed phases follow each other through the clock, while Float waits for bgArrivedEvent and
 * Reward for resetRewardStartEvent. The three light figures are made once in Init, follow the hero
 * through Follow, and are hidden again by HideLight. The field rest hands the unplayed part of an
 * animation from one phase to a later one.
 */
namespace Game.Battle;

/// <summary>The hero floats up in a column of light, and starts his journey again.</summary>
public sealed class HeroReset : HeroSceneState
{
    private const int FloatUp = 1;
    private const int Settle = 2;
    private const int Float = 3;
    private const int Fade = 4;
    private const int Sink = 5;
    private const int Stand = 6;
    private const int Reward = 7;
    private const int Done = 8;

    private const string Light = "eft_hero_2";
    private const float UpTime = 10 / 6f;
    private const float DownTime = 1 / 3f;
    private const float FadeTime = 2 / 3f;

    private SkeletonAnimation? down;
    private SkeletonAnimation? up;
    private SkeletonAnimation? flash;
    private float rest;

    public override string stateType => nameof(HeroReset);

    /// <summary>
    /// Once this turns false, the inherited Update ends the state, so he doesn't wait for events
    /// that belong to a reset already over.
    /// </summary>
    protected override bool MayGoOn => battleObject.inReset;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        down = AddFigure(Light, battleScene.container.downEffectNode, SortingLayer.GroundEffect);
        up = AddFigure(Light, battleScene.effectNode, SortingLayer.UnitEffect);
        flash = AddFigure(Light, battleScene.effectNode, SortingLayer.UnitEffect);
        Phase(FloatUp, BeginFloatUp, next: Settle, during: LiftTo);
        Phase(Settle, () => Clock.Length = rest, next: Float);
        Phase(Float, BeginFloat);
        Phase(Fade, BeginFade, next: Sink);
        Phase(Sink, BeginSink, next: Stand, during: way => LiftTo(1 - way));
        Phase(Stand, HideLight, next: Reward);
        Phase(Reward, GetReward);
        Phase(Done, stateOver);
    }

    public override void DidEnter(State? previous)
    {
        // Stores the ground position, from which LiftTo measures and to which the exit returns
        // him.
        HoldCamera();
        var room = battleObject.room!.roomNode!;
        room.bgArrivedEvent += OnArrived;
        room.bgOverEvent += OnPlaceOver;
        battleObject.resetRewardStartEvent += OnRewardShown;
        base.DidEnter(previous);
        hero.chargeObject?.prepareEndCharge();
    }

    public override void WillExit(State? next, bool disposed)
    {
        hero.chargeObject?.endCharge(false);
        battleObject.resetRewardStartEvent -= OnRewardShown;
        if (battleObject.room?.roomNode is { } room)
        {
            room.bgOverEvent -= OnPlaceOver;
            room.bgArrivedEvent -= OnArrived;
        }

        // Leaving in the middle of the reset would otherwise keep the lights on the scene.
        HideLight();
        base.WillExit(next, disposed);
    }

    public override void Dispose()
    {
        down?.removeFromParent();
        up?.removeFromParent();
        flash?.removeFromParent();
        // From here on Lights yields nothing, so a later call can't touch the removed figures.
        down = up = flash = null;
        base.Dispose();
    }

    protected override void Follow()
    {
        base.Follow();
        foreach (var light in Lights())
            light.xy = hero.footCenter;
    }

    /// <summary>
    /// OfType drops the nulls, so a figure that could not be made is skipped.
    /// </summary>
    private IEnumerable<SkeletonAnimation> Lights() => new[] { down, up, flash }.OfType<SkeletonAnimation>();

    private void BeginFloatUp()
    {
        Clock.Length = UpTime;
        // The rise covers only the first 10/6 s of jump6, and Settle plays out what remains: 2 s
        // leave 1/3 s. A shorter animation leaves 0 rather than a negative length.
        rest = Math.Max(Play("jump6") - UpTime, 0);
        Begin(down, "down1", "down2");
        Begin(up, "up1", "up2");
        GameSoundManager.playSFX("SkillChime");
    }

    private void BeginFloat()
    {
        Play("jump7", true);
        GameSoundManager.playSFX("SkillWhirl");
        if (flash == null)
            return;

        flash.visible = true;
        flash.setAnimation("up4", false);
    }

    private void BeginFade()
    {
        Clock.Length = rest;
        foreach (var light in Lights())
        {
            // The flash is gone after 1/6 s, the columns after 2/3 s, and only the columns shrink
            // as well.
            INodeAction.fadeOut(light, light == flash ? FadeTime / 4 : FadeTime);
            if (light != flash)
                INodeAction.scaleTo(light, 0, FadeTime);
        }
    }

    private void BeginSink()
    {
        Clock.Length = DownTime;
        // Stand takes up this remainder: if jump8 lasts 1 s, he sinks for 1/3 s and stands for 2/3
        // s.
        rest = Math.Max(Play("jump8") - DownTime, 0);
    }

    private void HideLight()
    {
        Clock.Length = rest;
        foreach (var light in Lights())
        {
            // Running fades and scalings must stop first, or they would go on changing the values
            // restored below for the next reset.
            INodeAction.stopAllActions(light);
            light.alpha = 1;
            light.scale = 1;
            light.visible = false;
        }
    }

    private void GetReward()
    {
        Play(Anime.Hold, true);
        battleObject.enterResetOver();
    }

    private void OnArrived()
    {
        if (baseStatus == Float)
            Enter(Fade);
    }

    private void OnPlaceOver()
    {
        // The place may be ready before the clock of Fade has run out; he then sinks at once.
        if (baseStatus == Fade)
            Enter(Sink);
    }

    private void OnRewardShown()
    {
        if (baseStatus == Reward)
            Enter(Done);
    }

    private static void Begin(SkeletonAnimation? light, string first, string then)
    {
        if (light == null)
            return;

        light.state.ResetPose();
        light.visible = true;
        light.runSeriesAnimationAsINode([first, then]);
    }
}
