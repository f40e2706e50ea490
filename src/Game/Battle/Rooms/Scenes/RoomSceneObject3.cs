/*
 * Runs a moon and its reflection as a small state machine beside the phases of the scene. Entering
 * Prepare or Stay in the scene sets the moon's status, an event in the middle layer's animation
 * makes it set, and updateMoon ends the timed phases by itself. Sprite masks cut both pictures, to
 * form the moon's phase and to hide what lies beyond the horizon. Ripples run on a timer of their
 * own, but new ones come from it only while the moon is in Stay. The pictures and masks hang on
 * the scene's node, so they are created after it and removed before it.
 */
namespace Game.Battle;

/// <summary>
/// A moon over still water, with ripples under the hero's feet. It waxes and wanes with <see cref="moonRate"/>, and sets when the
/// scene changes.
/// </summary>
public class RoomSceneObject3 : RoomMiddleSceneObject
{
    private const string Pictures = "EducationBg2000UI";
    private const float RippleGap = 0.5f;
    private const int ShadowOrder = 3;

    /// <summary>
    /// Offsets of the masks from their pictures. The pictures are drawn only outside the masks, so
    /// a greater offset leaves more of the moon uncovered.
    /// </summary>
    private static readonly Vector2 NewMoon = new(4, 4);
    private static readonly Vector2 FullMoon = new(9, 9);

    private RoomSceneObject3MoonStatus _status;
    private float _curMoonDelay;
    private float _moonDelay;
    private float _moonRate;
    private CCSprite _moonSprite = null!;
    private CCSprite _shadowSprite = null!;
    private CCSprite _maskSprite = null!;
    private CCSprite _backgroundSprite = null!;
    private SpriteMask _moonMask = null!;
    private SpriteMask _shadowMask = null!;
    private SpriteMask[] masks = [];
    private Vector2 _startMoonVec, _moonVec, _startShadowVec, _shadowVec;
    private RoomEffects<RippleAnimeObject> ripples = null!;
    private float currentRippleDelay;

    /// <summary>The moon's phase: from 0 for the thinnest moon to 1 for a full one.</summary>
    public float moonRate
    {
        get => _moonRate;
        set
        {
            // The rate is stored as given and clamped only for the offset. At 0.6 the offset is 4
            // + 0.6 * 5 = 7, so the moon's mask goes to (7, 7) and that of the reflection,
            // mirrored, to (7, -7). Both masks must exist, so this can't be set before startMoon
            // has made them.
            _moonRate = value;
            var offset = Vector2.Lerp(NewMoon, FullMoon, Math.Clamp(value, 0, 1));
            _moonMask.Transform.LocalPosition = new Vector3(offset, 0);
            _shadowMask.Transform.LocalPosition = new Vector3(offset.X, -offset.Y, 0);
        }
    }

    public RoomSceneObject3MoonStatus status
    {
        get => _status;
        set
        {
            // Setting the same status again neither restarts its timer nor moves the pictures.
            if (_status == value)
                return;

            // Each timed status counts from zero and sets its own _moonDelay below, which
            // updateMoon divides by.
            _curMoonDelay = 0;
            _status = value;
            switch (value)
            {
                case RoomSceneObject3MoonStatus.Prepare:
                    _moonDelay = 8 / 3f;
                    Show(_startMoonVec, _startShadowVec);
                    _moonSprite.alpha = _shadowSprite.alpha = 0;
                    break;
                case RoomSceneObject3MoonStatus.Stay:
                    Show(_moonVec, _shadowVec);
                    _moonSprite.alpha = _shadowSprite.alpha = 1;
                    break;
                case RoomSceneObject3MoonStatus.Appear:
                    Show(_moonVec, _shadowVec);
                    _moonDelay = 1 / 6f;
                    break;
                case RoomSceneObject3MoonStatus.Disappear:
                    Show(_moonVec, _shadowVec);
                    _moonDelay = 1 / 3f;
                    break;
                case RoomSceneObject3MoonStatus.Over:
                    _moonSprite.visible = _shadowSprite.visible = false;
                    break;
            }
        }
    }

    internal int RippleCount => ripples.Count;

    internal Vector2 MoonMaskPlace => new(_moonMask.Transform.LocalPosition.X, _moonMask.Transform.LocalPosition.Y);

    internal Vector2 ShadowMaskPlace => new(_shadowMask.Transform.LocalPosition.X, _shadowMask.Transform.LocalPosition.Y);

    protected override CCNode MiddleParent => sceneNode!;

    public override void start()
    {
        base.start();
        startMoon();
        startRipple();
    }

    public override void stop()
    {
        // Ripples and moon go first, because base.stop removes the scene's node that they hang on.
        stopRipple();
        stopMoon();
        base.stop();
    }

    public override void update(float dt)
    {
        // The base goes first, as it may enter a new scene phase and with it a new moon status,
        // which updateMoon then already uses.
        base.update(dt);
        updateMoon(dt);
        updateRipple(dt);
    }

    public override void changeBack()
    {
        // This is tested before the base call, which leads on from ChangeBack to Stay, where
        // changedBg is false.
        if (changedBg)
            moonRate = 0;
        base.changeBack();
    }

    public void startMoon()
    {
        // The moon rises from 6.1 to 9.8 above the origin, while its reflection sinks from 3.3 to
        // 1.9, so the two move apart.
        _startMoonVec = originXY + new Vector2(0, 6.1f);
        _moonVec = _startMoonVec + new Vector2(0, 3.7f);
        _startShadowVec = originXY + new Vector2(0, 3.3f);
        _shadowVec = _startShadowVec - new Vector2(0, 1.4f);
        // The package must be there before AddPicture looks up its pictures; stopMoon removes it
        // again.
        CacheManager.AddPackage(Pictures);
        // These two sprites are never shown. They only lend their pictures to the masks as shapes.
        _maskSprite = AddPicture("MoonMask");
        _backgroundSprite = AddPicture("GroundMask");

        _moonSprite = AddPicture("Moon");
        // Layer and order must be set before AddMask, which reads them for the range of the mask.
        _moonSprite.maskInteraction = MaskInteraction.Outside;
        _moonSprite.zLayer = SortingLayer.BackgroundEffect;
        _moonSprite.zOrder = BackgroundEffectZorder.Moon;
        _moonMask = AddMask(_moonSprite, _maskSprite, _moonSprite, new Vector2(2), Vector2.Zero);

        _shadowSprite = AddPicture("MoonShadow");
        _shadowSprite.maskInteraction = MaskInteraction.Outside;
        _shadowSprite.zLayer = SortingLayer.Ground;
        _shadowSprite.zOrder = ShadowOrder;
        _shadowSprite.scaleX = 1.15f;
        _shadowSprite.scaleY = 0.575f;
        _shadowMask = AddMask(_shadowSprite, _maskSprite, _shadowSprite, new Vector2(2), Vector2.Zero);

        // The moon sets behind the horizon, and its reflection is only visible on the water.
        var wide = new Vector2(40, 7.5f);
        // The first two masks hang on the pictures and move with them. The last two hang on the
        // scene's node and stay in place, so the moon can sink behind them.
        masks =
        [
            _moonMask,
            _shadowMask,
            AddMask(sceneNode!, _backgroundSprite, _moonSprite, wide, new Vector2(originXY.X, 1.15f)),
            AddMask(sceneNode!, _backgroundSprite, _shadowSprite, wide, new Vector2(originXY.X, 8.6f)),
        ];
        // Moves both phase masks from the middle of their pictures to the offset of the thinnest
        // moon.
        moonRate = 0;
    }

    public void updateMoon(float dt)
    {
        if (_status is not (RoomSceneObject3MoonStatus.Prepare or RoomSceneObject3MoonStatus.Appear or RoomSceneObject3MoonStatus.Disappear))
            return;

        _curMoonDelay += dt;
        // Capped at 1, so a long frame can't overshoot. After 4/3 of the 8/3 seconds of Prepare
        // the share is 0.5: alpha is 0.5 and the moon stands 7.95 above the origin.
        var share = Math.Min(_curMoonDelay / _moonDelay, 1);
        switch (_status)
        {
            case RoomSceneObject3MoonStatus.Prepare:
                _moonSprite.alpha = _shadowSprite.alpha = share;
                _moonSprite.xy = Vector2.Lerp(_startMoonVec, _moonVec, share);
                _shadowSprite.xy = Vector2.Lerp(_startShadowVec, _shadowVec, share);
                break;
            case RoomSceneObject3MoonStatus.Appear:
                _moonSprite.alpha = share;
                _shadowSprite.alpha = share / 2;
                break;
            case RoomSceneObject3MoonStatus.Disappear:
                _moonSprite.alpha = _shadowSprite.alpha = 1 - share;
                break;
        }

        // Entering Stay also sets the final places and full alpha, so after Appear the reflection
        // goes from half to full.
        if (share >= 1)
            status = _status == RoomSceneObject3MoonStatus.Disappear ? RoomSceneObject3MoonStatus.Over : RoomSceneObject3MoonStatus.Stay;
    }

    public void stopMoon()
    {
        // Each mask has an object of its own, which is destroyed with it. With the array empty,
        // showMask and hideMask do nothing.
        foreach (var mask in masks)
            mask.Owner.DestroyNow();
        masks = [];
        _moonSprite.removeFromParent();
        _shadowSprite.removeFromParent();
        _maskSprite.removeFromParent();
        _backgroundSprite.removeFromParent();
        CacheManager.RemovePackage(Pictures);
    }

    public void showMask() => SetMasks(true);

    public void hideMask() => SetMasks(false);

    public void startRipple() => ripples = new RoomEffects<RippleAnimeObject>(this);

    public void updateRipple(float dt)
    {
        currentRippleDelay += dt;
        if (RippleGap <= currentRippleDelay)
        {
            // The timer starts over even when no ripple may appear, so after the moon reaches Stay
            // the first one can take up to about half a second.
            currentRippleDelay = 0;
            if (_status == RoomSceneObject3MoonStatus.Stay)
                createRippleEffectOnUnit(hero);
        }

        // Ripples that are already running play to their end whatever the moon's status is.
        ripples.Update(dt);
    }

    public void stopRipple() => ripples.Clear();

    public void createRippleEffectOnUnit(Unit unit) => ripples.Take().startRipple(unit.footCenter);

    protected override void startNode()
    {
        base.startNode();
        // The animation itself decides when the moon sets. The event counts only during Change, so
        // one that comes in another phase can't hide the moon.
        mgSa.state.EventReached += (_, _, news) =>
        {
            if (news.Name == "event.moon.disappear" && baseStatus == RoomSceneNodeStatus.Change)
                status = RoomSceneObject3MoonStatus.Disappear;
        };
    }

    protected override void showNode()
    {
        base.showNode();
        showMask();
    }

    protected override void hideNode()
    {
        hideMask();
        base.hideNode();
    }

    protected override void runPrepareAction()
    {
        base.runPrepareAction();
        status = RoomSceneObject3MoonStatus.Prepare;
    }

    protected override void runStayAction()
    {
        // Ends a rise that is still running, and brings the moon back after a change in which it
        // has set.
        status = RoomSceneObject3MoonStatus.Stay;
        base.runStayAction();
    }

    protected override void ShowOpacity(float opacity)
    {
        base.ShowOpacity(opacity);
        // In the timed phases updateMoon sets the alpha, so the scene's opacity reaches the moon
        // only in Stay.
        if (_status == RoomSceneObject3MoonStatus.Stay)
            _moonSprite.alpha = _shadowSprite.alpha = opacity;
    }

    private void Show(Vector2 moon, Vector2 shadow)
    {
        _moonSprite.visible = _shadowSprite.visible = true;
        _moonSprite.xy = moon;
        _shadowSprite.xy = shadow;
    }

    private CCSprite AddPicture(string name)
    {
        var picture = CCSprite.sprite($"ui://{Pictures}/{name}");
        sceneNode!.addChild(picture);
        // Hidden until Show makes the moon and its reflection visible.
        picture.visible = false;
        return picture;
    }

    /// <param name="shape">The sprite whose picture is the mask's shape.</param>
    /// <param name="cut">The only sprite that is cut: the mask reaches from just behind it to just in front of it.</param>
    private static SpriteMask AddMask(CCNode parent, CCSprite shape, CCSprite cut, Vector2 scale, Vector2 place)
    {
        var mask = new SceneObject("Mask", parent.go).Add<SpriteMask>();
        mask.Sprite = shape.spriteRenderer.Sprite;
        mask.HasRange = true;
        mask.BackSortingLayer = mask.FrontSortingLayer = cut.zLayer;
        // For the reflection, with order 3, the range is 2 to 4, which leaves out the ground
        // figure at order 1. The range is read once, so a later change of the sprite's order would
        // not move it.
        mask.BackSortingOrder = cut.zOrder - 1;
        mask.FrontSortingOrder = cut.zOrder + 1;
        mask.Transform.LocalScale = new Vector3(scale, 1);
        mask.Transform.LocalPosition = new Vector3(place, 0);
        return mask;
    }

    private void SetMasks(bool enabled)
    {
        foreach (var mask in masks)
            mask.Enabled = enabled;
    }
}
