namespace Game.Battle;

/// <summary>
/// A danger mark on the ground that a unit is about to strike: a shape, and a bar that fills it until the strike. While the mark
/// is shown, the battle knows the area, so that units who fight automatically can avoid it.
/// </summary>
public sealed class UnitWarningObject : UnitObject
{
    private const string Art = "ui://EducationOtherUI/";
    private const float FadeTime = 1 / 3f;

    private readonly WarningMark mark = new();
    private BattleObject? battle; // a shot can carry a mark on after its unit has left the field
    private int _rangeType;
    private int _spriteType;
    private UnitWarningFollowType _followType;
    private Vector2 _targetVec;
    private float _scale;
    private float _aimTime;
    private float _warningTime;

    public CCSprite? bgSprite { get; private set; }

    public CCSprite? barSprite { get; private set; }

    /// <summary>One of <see cref="FoeRangeType"/>.</summary>
    public int rangeType
    {
        get => _rangeType;
        set
        {
            if (_rangeType == value)
                return;
            _rangeType = value;
            ReloadSprites();
        }
    }

    /// <summary>One of <see cref="UnitWarningSpriteType"/>.</summary>
    public int spriteType
    {
        get => _spriteType;
        set
        {
            if (_spriteType == value)
                return;
            _spriteType = value;
            ReloadSprites();
        }
    }

    /// <summary>The direction of a mark that reaches ahead.</summary>
    public Vector2 targetVec
    {
        get => _targetVec;
        set
        {
            _targetVec = value;
            if (status == UnitWarningStatus.Stay)
                onPositionChanged();
        }
    }

    /// <summary>The width of a mark that reaches ahead; 0 for the usual one.</summary>
    public float barHeight { get; set; }

    /// <summary>For a ring: the share of its radius that is left out in the middle.</summary>
    public float hollowRate { get; set; }

    /// <summary>The share of the mark that the bar fills.</summary>
    public float maxRate { get; set; } = 1;

    /// <summary>The place for <see cref="UnitWarningFollowType.Position"/>. The owner moves it.</summary>
    public Vector2 followVec { get; set; }

    /// <summary>The area that the battle knows, while the mark is shown.</summary>
    public WarningAreaObject? areaObj { get; private set; }

    /// <summary>The side that strikes: one of <see cref="UnitGroup"/>.</summary>
    public int sourceUnitGroup { get; set; } = UnitGroup.Foe;

    public bool over => status == UnitWarningStatus.Over;

    public UnitWarningStatus status
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    private Phases<UnitWarningStatus> Phase => field ??= new(EnterPhase);

    public UnitWarningAniStatus aniStatus
    {
        get => AniPhase.Current;
        private set => AniPhase.Current = value;
    }

    private Phases<UnitWarningAniStatus> AniPhase => field ??= new(EnterAniPhase);

    private bool Ahead => rangeType is FoeRangeType.rect or FoeRangeType.weakRect;

    /// <summary>Danger to the hero covers all that lies on the ground, and what his own strikes leave there. His own marks lie below that.</summary>
    private string Layer => sourceUnitGroup == UnitGroup.Hero ? SortingLayer.Ground : SortingLayer.GroundEffect;

    public override void start()
    {
        hollowRate = 0;
        maxRate = 1;
        bgSprite = Put(CCSprite.sprite(Art + "CircleWarningBg"), GroundZorder.WarningBg);
        barSprite = Put(CCSprite.sprite<CCSprite>(Art + "CircleWarningBar", null, "BarSprite"), GroundZorder.WarningBar);
        ReloadSprites();
        if (BattleCameraRig.Current is { } camera)
            camera.Updated += onCameraUpdate;
        AniPhase.Reset(UnitWarningAniStatus.None);
        Phase.Reset(UnitWarningStatus.None);
    }

    public override void update(float dt)
    {
        if (status == UnitWarningStatus.Prepare)
        {
            if (Phase.Clock.Passed(dt))
                status = UnitWarningStatus.Stay;
        }
        else if (status == UnitWarningStatus.Stay)
        {
            var filled = Phase.Clock.Passed(dt);
            ShowProgress(Phase.Clock.Progress);
            if (filled)
                status = UnitWarningStatus.Over;
        }

        if (aniStatus == UnitWarningAniStatus.Stay && AniPhase.Clock.Passed(dt))
            aniStatus = UnitWarningAniStatus.Over;
        if (unit is Foe { visible: true, isHidden: false } && status == UnitWarningStatus.Stay && aniStatus == UnitWarningAniStatus.Prepare)
            mark.Show(unit, Phase.Clock.Elapsed);
        else
            mark.Hide();
    }

    public override void stop()
    {
        RemoveArea();
        Phase.Reset(UnitWarningStatus.None);
        AniPhase.Reset(UnitWarningAniStatus.None);
        if (BattleCameraRig.Current is { } camera)
            camera.Updated -= onCameraUpdate;
        mark.Remove();
        bgSprite?.removeFromParent();
        barSprite?.removeFromParent();
        bgSprite = null;
        barSprite = null;
    }

    /// <summary>Shows the mark. Does nothing while it is still aiming for an earlier strike.</summary>
    /// <param name="warningTime">Seconds that the bar takes to fill.</param>
    /// <param name="range">The mark's reach; for a circle its diameter.</param>
    /// <param name="aimTime">Seconds before the bar begins to fill.</param>
    public void showWarning(
        float warningTime, float range, UnitWarningFollowType followType = UnitWarningFollowType.None, float aimTime = 0,
        int sourceUnitGroup = UnitGroup.Foe)
    {
        if (status == UnitWarningStatus.Prepare)
            return;

        this.sourceUnitGroup = sourceUnitGroup;
        maxRate = 1;
        _aimTime = aimTime;
        _warningTime = warningTime;
        _followType = followType;
        if (FloatConvert.isZero(warningTime))
        {
            AniPhase.Reset(UnitWarningAniStatus.None);
            status = UnitWarningStatus.Over;
            return;
        }

        AniPhase.Reset(UnitWarningAniStatus.None); // the last warning may still show
        aniStatus = UnitWarningAniStatus.Prepare;
        if (bgSprite != null && barSprite != null)
        {
            bgSprite.zLayer = barSprite.zLayer = Layer;
            Size(bgSprite, barSprite, range);
        }

        RemoveArea();
        battle = unit.battleObject;
        areaObj = battle?.addWarningArea(unit, rangeType, range, followType, followVec, sourceUnitGroup);
        status = UnitWarningStatus.Prepare;
    }

    /// <param name="anime">Whether the mark fades out.</param>
    public void hideWarning(bool anime = true)
    {
        if (status == UnitWarningStatus.None)
            return;

        RemoveArea();
        aniStatus = anime ? UnitWarningAniStatus.Stay : UnitWarningAniStatus.Over;
    }

    private CCSprite Put(CCSprite sprite, int order)
    {
        unit.battleScene.bgEffectNode.addChild(sprite);
        sprite.zLayer = Layer;
        sprite.zOrder = order;
        sprite.rotation = 0;
        sprite.alpha = 1;
        sprite.visible = false;
        return sprite;
    }

    private void ReloadSprites()
    {
        if (bgSprite == null || barSprite == null)
            return;

        var shape = rangeType switch
        {
            FoeRangeType.rect => spriteType == UnitWarningSpriteType.Axe ? "AxeWarning" : "RectWarning",
            FoeRangeType.weakRect => "WeakWarning",
            _ => "CircleWarning",
        };
        Draw(shape);
        var anchor = new Vector2(Ahead ? 0 : 0.5f, 0.5f);
        bgSprite.anchorPoint = anchor;
        barSprite.anchorPoint = anchor;
        bgSprite.maskDirection = CCSpriteMaskDirection.Hollow;
        barSprite.maskDirection = Ahead ? CCSpriteMaskDirection.Horizontal : CCSpriteMaskDirection.Hollow;
        if (!Ahead)
            bgSprite.rotation = barSprite.rotation = 0;
    }

    private void Draw(string shape)
    {
        bgSprite!.frameName = $"{Art}{shape}Bg";
        barSprite!.frameName = $"{Art}{shape}Bar";
    }

    private void Size(CCSprite bg, CCSprite bar, float range)
    {
        bg.removeMask();
        bar.removeMask();
        if (Ahead)
        {
            var size = new Vector2(unit.size.X / 2 + range, barHeight > 0 ? barHeight : bar.originSize.Y);
            bg.size = bar.size = size;
            bg.scale = bar.scale = 1;
            Mask(bar);
            return;
        }

        if (rangeType == FoeRangeType.circle)
            Draw(sourceUnitGroup == UnitGroup.Hero ? "WarningIcon" : "CircleWarning");
        bg.size = bg.originSize;
        bar.size = bar.originSize;
        _scale = range / bar.originSize.X;
        bg.scale = bar.scale = _scale;
        if (rangeType == FoeRangeType.hollow)
            Mask(bg);
        if (rangeType != FoeRangeType.circle)
            Mask(bar);
    }

    /// <summary>Cuts a sprite. The mask affects only the mark's two sprites.</summary>
    private static void Mask(CCSprite sprite) => sprite.createMask(
        true, sprite.zLayer, GroundZorder.WarningBar + 1, sprite.zLayer, GroundZorder.WarningBg - 1);

    private void Aim()
    {
        Phase.Clock.Start(_aimTime);
        onPositionChanged();
        if (bgSprite != null && rangeType == FoeRangeType.hollow)
            bgSprite.maskProgress = hollowRate;
        ShowProgress(0);
        if (FloatConvert.isZero(_aimTime))
            status = UnitWarningStatus.Stay;
    }

    private void Fill()
    {
        Phase.Clock.Start(_warningTime);
        if (FloatConvert.isZero(_warningTime))
            status = UnitWarningStatus.Over;
    }

    /// <param name="progress">How far the bar is filled, from 0 to 1.</param>
    private void ShowProgress(float progress)
    {
        if (barSprite is not { } bar)
            return;

        if (Ahead)
        {
            bar.maskProgress = progress * maxRate;
        }
        else if (rangeType == FoeRangeType.circle)
        {
            bar.scale = progress * maxRate * _scale;
        }
        else
        {
            // The hole keeps its size while the ring grows around it.
            var outer = hollowRate + progress * (maxRate - hollowRate);
            bar.maskProgress = outer > 0 ? hollowRate / outer : 1;
            bar.scale = outer * _scale;
        }
    }

    private static void Show(CCSprite bg, CCSprite bar, UnitWarningAniStatus how)
    {
        if (how == UnitWarningAniStatus.None)
            return;

        INodeAction.stopAllActions(bg);
        INodeAction.stopAllActions(bar);
        if (how == UnitWarningAniStatus.Stay)
        {
            INodeAction.fadeOut(bg, FadeTime);
            INodeAction.fadeOut(bar, FadeTime);
            return;
        }

        bg.alpha = bar.alpha = 1;
        bg.visible = bar.visible = how == UnitWarningAniStatus.Prepare;
        if (how == UnitWarningAniStatus.Over)
            bar.removeMask();
    }

    private void onCameraUpdate()
    {
        if (_followType != UnitWarningFollowType.None && status != UnitWarningStatus.Over)
            onPositionChanged();
    }

    private void onPositionChanged()
    {
        if (bgSprite == null || barSprite == null)
            return;

        var place = _followType == UnitWarningFollowType.Position ? followVec : unit.footCenter;
        if (areaObj != null && _followType == UnitWarningFollowType.Position)
            areaObj.followVec = followVec;
        bgSprite.xy = barSprite.xy = place;
        if (!Ahead)
            return;

        var way = targetVec - place;
        bgSprite.radian = barSprite.radian = MathF.Atan2(way.Y, way.X);
    }

    private void RemoveArea()
    {
        if (areaObj != null)
            battle?.removeWarningArea(areaObj);
        areaObj = null;
    }

    private void EnterPhase(UnitWarningStatus phase)
    {
        if (phase == UnitWarningStatus.Prepare)
            Aim();
        else if (phase == UnitWarningStatus.Stay)
            Fill();
    }

    private void EnterAniPhase(UnitWarningAniStatus phase)
    {
        AniPhase.Clock.Start(FadeTime);
        if (bgSprite != null && barSprite != null)
            Show(bgSprite, barSprite, phase);
    }
}
