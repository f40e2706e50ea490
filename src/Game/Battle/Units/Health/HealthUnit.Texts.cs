namespace Game.Battle;

/// <summary>Its shadow, its health bar, the words over it, and the sounds that its figure makes.</summary>
public partial class HealthUnit
{
    private const int ShadowOrder = 101;

    /// <summary>A unit so wide has the shadow as it was drawn.</summary>
    private const float ShadowWidth = 1.2f;

    private const string SoundEvent = "event.sfx.play";

    private Skeleton? heard;

    public virtual bool supportShadow => false;

    public CCSprite? shadowSprite { get; private set; }

    /// <summary>When the health bar shows.</summary>
    public HealthShowObject? showObj { get; private set; }

    /// <summary>A word that stays over its head.</summary>
    public UnitTextObject textObject { get; private set; } = null!;

    /// <summary>Numbers and words that rise from it.</summary>
    public UnitDamageTextObject damageTextObject { get; private set; } = null!;

    /// <summary>Lets a word rise and shine over it.</summary>
    /// <param name="type">How it looks, a page of the text.</param>
    /// <param name="weaponId">The weapon that is shown with it.</param>
    public virtual void triggerTextEffect(string text, float scale = 1, float timeScale = 1, string type = "heal", int weaponId = 0)
    {
        var parameters = DataUtils.Instance.popDict();
        parameters["text"] = text;
        parameters["scale"] = scale;
        parameters["timeScale"] = timeScale;
        parameters["type"] = type;
        parameters["weaponId"] = weaponId;
        triggerSkillInterval(nameof(UnitTextSkill), Tag.Display, parameters: parameters);
    }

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
        if (shadowSprite != null)
            shadowSprite.visible = false;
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

    /// <summary>Its figure came to an event of its animation. One of them is a sound.</summary>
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
        if (heard != null)
            heard.EventReached += OnAnimationEvent;
    }

    protected void stopSound()
    {
        if (heard != null)
            heard.EventReached -= OnAnimationEvent;
        heard = null;
    }

    private void OnAnimationEvent(Skeleton figure, AnimationTrack entry, AnimationEvent e) => SoundAnimationEvent(entry, e);

    private void MoveShadow() => shadowSprite!.xy = groundCenter;
}
