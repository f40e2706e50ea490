namespace Game.Battle;

/// <summary>The unit's shadow, health bar, texts and sounds.</summary>
public partial class HealthUnit
{
    private const int ShadowOrder = 101;

    /// <summary>The width of a unit whose shadow has its original size.</summary>
    private const float ShadowWidth = 1.2f;

    private const string SoundEvent = "event.sfx.play";

    private Skeleton? heard;

    public virtual bool supportShadow => false;

    public CCSprite? shadowSprite { get; private set; }

    /// <summary>Decides when the health bar is shown.</summary>
    public HealthShowObject? showObj { get; private set; }

    /// <summary>Texts that stay over the unit's head.</summary>
    public UnitTextObject textObject { get; private set; } = null!;

    /// <summary>Numbers and texts that rise from the unit.</summary>
    public UnitDamageTextObject damageTextObject { get; private set; } = null!;

    /// <summary>Whether it shows no texts, numbers and wounds.</summary>
    public virtual bool IsMute => false;

    public virtual void startShadow()
    {
        if (!supportShadow)
            return;

        shadowSprite = CCSprite.sprite("ui://EducationOtherUI/shadow");
        node.parent!.addChild(shadowSprite, SortingLayer.Ground, ShadowOrder);
        shadowSprite.scale = size.X / ShadowWidth;
        shadowSprite.xy = groundCenter;
        addHiddenNode(shadowSprite);
        if (BattleCameraRig.Current is { } camera)
            camera.Updated += MoveShadow;
    }

    public virtual void stopShadow()
    {
        if (shadowSprite == null)
            return;

        if (BattleCameraRig.Current is { } camera)
            camera.Updated -= MoveShadow;
        removeHiddenNode(shadowSprite);
        shadowSprite.removeFromParent();
        shadowSprite = null;
    }

    public void hideShadow()
    {
        shadowSprite?.visible = false;
    }

    public virtual void startShow() => showObj = createUnitObject<HealthShowObject>();

    public virtual void stopShow()
    {
        if (showObj != null)
            removeUnitObject(showObj);
        showObj = null;
    }

    public void playSfx(string? name)
    {
        if (!string.IsNullOrEmpty(name))
            GameSoundManager.playSFX(name, 1);
    }

    /// <summary>Handles an event of the figure's animation, which may play a sound.</summary>
    public virtual void SoundAnimationEvent(AnimationTrack entry, AnimationEvent e)
    {
        if (e.Name == SoundEvent)
            playSfx(e.Text);
    }

    private void prepareText()
    {
        textObject = new UnitTextObject();
        damageTextObject = createUnitObject<UnitDamageTextObject>();
    }

    private void startText() => textObject.startWithUnit(this);

    private void stopText()
    {
        textObject.clearText();
        textObject.stop();
    }

    protected void startSound()
    {
        heard = sa?.state;
        heard?.EventReached += OnAnimationEvent;
    }

    protected void stopSound()
    {
        heard?.EventReached -= OnAnimationEvent;
        heard = null;
    }

    private void OnAnimationEvent(Skeleton figure, AnimationTrack entry, AnimationEvent e) => SoundAnimationEvent(entry, e);

    private void MoveShadow() => shadowSprite!.xy = groundCenter + SeenAside;
}
