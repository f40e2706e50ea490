using Engine.Collision;

namespace Game.Battle;

/// <summary>
/// Anything that is shot, thrown or swung. It hurts the units that it touches. A path (<see cref="Locus"/>) moves it. This
/// file has its creation and removal, Bullet.Hits.cs its hits.
/// </summary>
public partial class Bullet : Unit
{
    protected const string StrikeBeat = "event.atk.trigger";

    /// <summary>Seconds for which a bullet fades at its end.</summary>
    protected const float FadeSeconds = 1 / 3f;

    private Skeleton? heard;

    // Bullets are always made anew; their pools only count them.

    public static bool FoeSupportStack => false;

    public BulletType bulletType { get; set; }

    public BulletNode bulletNode { get; private set; } = null!;

    public Vector2 startPos { get; set; }

    /// <summary>The bullet's angle at the start, in degrees.</summary>
    public float angle { get; set; }

    /// <summary>Half the length of the bullet's shorter side.</summary>
    public float radius { get; private set; }

    public BulletConfig bulletConfig { get; private set; } = null!;

    public BulletInstanceData instanceData { get; private set; } = null!;

    public override string unitType => instanceData.basic.unitType;

    public override UnitLayer originLayer => instanceData.basic.originLayer;

    public override CCNode parentNode => instanceData.onDownLayer ? battleScene.downEffectNode : instanceData.basic.parentNode;

    public override UnitStackObject stackObject => instanceData.basic.stackObjects[bulletConfig.id];

    public override Unit sourceUnit => instanceData.sourceUnit ?? this;

    public override string zLayer => SortingLayer.Bullet;

    public override bool assailable => activeSelf;

    public virtual Vector2 fixtureOffset => Vector2.Zero;

    /// <summary>The bullet's collider at the start.</summary>
    protected virtual BulletType Shape => BulletType.Box;

    /// <summary>Which touches hurt, at the start.</summary>
    protected virtual DamageType DamageType => DamageType.Once;

    /// <summary>How the bullet turns into the direction of its flight, at the start.</summary>
    protected virtual FixAngleType Turning => FixAngleType.Normal;

    /// <summary>Whether <see cref="AnimationEvent"/> is called for the events of the bullet's figure.</summary>
    protected virtual bool needAnimationEvent => false;

    /// <summary>Whether touching hurts. Otherwise the bullet decides when to hit, such as at the beats of its animation.</summary>
    protected virtual bool HitsByTouch => true;

    /// <summary>Whether the animation begins at once. Bullets with phases start their animations themselves.</summary>
    protected virtual bool playsAtOnce => true;

    /// <summary>The clock of the current phase. Entering a phase starts it, if the phase lasts a number of seconds.</summary>
    protected PhaseClock Clock { get; } = new();

    /// <summary>Ends the bullet and shows its impact. Further calls do nothing.</summary>
    public override void deleteDirty()
    {
        if (deleteLater)
            return;

        createImpact(impactPoint);
        base.deleteDirty();
    }

    /// <summary>Called in each frame while no path moves the bullet.</summary>
    public virtual void updateNodePosition(float dt) { }

    public override void arriveTarget(Skill skill) => arriveTarget();

    /// <summary>Shows the weapon from which the bullet comes on the bullet's figure.</summary>
    public void updateAttachment(string? saKey)
    {
        if (string.IsNullOrEmpty(saKey) || sa == null || instanceData.slotName is not { } slotName)
            return;

        var weapon = UnitEffectDataHandler.Instance.getEffectConfig(saKey, slotName)?.Spine.GetValueOrDefault(slotName);
        if (weapon != null)
            SkeletonAnimation_Init.updateSlot(sa, weapon);
    }

    /// <summary>Makes the bullet harmless until <see cref="Arm"/>.</summary>
    protected void Disarm() => currentLayer = UnitLayer.ControlBody;

    protected void Arm() => currentLayer = originLayer;

    protected void ShowFigure(bool shown) => sa?.visible = shown;

    /// <summary>Sorts the bullet's figure among the fighters: whoever stands lower is drawn in front.</summary>
    protected void SortFigure() => sa?.enableSort = true;

    /// <param name="layer">One of <see cref="SortingLayer"/>.</param>
    protected void DrawOn(string layer, bool sorted = false)
    {
        if (sa != null)
            (sa.zLayer, sa.enableSort) = (layer, sorted);
    }

    /// <summary>Sets the size without changing the side that the bullet faces.</summary>
    protected void Resize(float size) => (scaleX, scaleY) = (direction < 0 ? -size : size, size);

    /// <summary>Fades the figure as the phase goes on: it is invisible at the end.</summary>
    protected void FadeOut() => sa?.setAlpha(1 - Clock.Progress);

    protected void startLocus(string className) => startLocus(className, instanceData.locus);

    protected void startLocus(string className, LocusData? locus)
    {
        if (locus != null)
            triggerSkillInterval(className, Tag.Locus, parameters: new() { ["locus"] = locus });
    }

    protected virtual void AnimationEvent(AnimationTrack track, AnimationEvent happened) { }

    protected override void prepareCreate()
    {
        bulletConfig = (BulletConfig)config!["config"]!;
        instanceData = (BulletInstanceData)config["instanceData"]!;
        base.prepareCreate();
        dotCount = 0;
        angle = instanceData.angle;
        _damageObject = new DamageObject();
        bulletType = Shape;
        impactType = BulletImpactType.Normal;
        bodyType = BodyKind.Dynamic;
        fixAngleType = Turning;
    }

    protected override void createUnitNode()
    {
        Recycler.Current?.AddBin(nameof(BulletNode), static made => made.Add<BulletNode>());
        createUnitNode<BulletNode>(nameof(BulletNode));
    }

    protected override void popPrepare()
    {
        base.popPrepare();
        _damageObject.listener = this;
        _damageObject.unit = this;
        _damageObject.damageType = DamageType;
        _damageObject.ignorePresolveContact = true;
        _damageObject.triggerDamageWhenContact = HitsByTouch;
    }

    protected override void popNode()
    {
        base.popNode();
        bulletNode = (BulletNode)node;
        var look = string.IsNullOrEmpty(instanceData.name) ? bulletConfig.sa : instanceData.name;
        var icon = instanceData.iconId == IC.NotFound ? bulletConfig.icon : instanceData.iconId;
        bulletNode.start(bulletConfig, zLayer, look, icon, instanceData.scale);
        sa = bulletNode.sa;
        opacityRate = 1;
        node.anchorPoint = new Vector2(0.5f);
        node.xy = startPos;
        node.rotation = fixRotation + angle;
        radius = Math.Min(node.size.X, node.size.Y) / 2;
        updateAttachment(look);
        heard = sa?.state;
        heard?.EventReached += OnAnimationEvent;
        if (playsAtOnce && !string.IsNullOrEmpty(instanceData.ani))
            playAnime(instanceData.ani, instanceData.aniLoop);
    }

    protected override void popFixture()
    {
        base.popFixture();
        switch (bulletType)
        {
            case BulletType.Box: createBoxFixture(); break;
            case BulletType.Circle: createCircleFixture(); break;
            case BulletType.Capsule: createCapsuleFixture(); break;
        }
    }

    protected virtual void createBoxFixture() =>
        createFixture(new PolygonCollider2DShape(size.X / 2, size.Y / 2, fixtureOffset), Lowercase.Body);

    protected virtual void createCircleFixture() => createFixture(new CircleCollider2DShape(radius, fixtureOffset), Lowercase.Body);

    protected virtual void createCapsuleFixture() => createFixture(new CapsuleCollider2DShape(size), Lowercase.Body);

    protected override void popExtraParts()
    {
        base.popExtraParts();
        bodyCenter = instanceData.pos;
    }

    protected override void startMove()
    {
        base.startMove();
        moveType = UnitMoveType.None;
    }

    protected override void updateMove(float dt)
    {
        if (moveType == UnitMoveType.None)
            updateNodePosition(dt);
        else
            base.updateMove(dt);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        _damageObject.update(dt);
    }

    protected override void pushExtraParts(bool dispose)
    {
        instanceData.warningObj?.stop();
        instanceData.warningObj = null;
        _damageObject.stop();
        triggerTargetDamageAction = null;
        base.pushExtraParts(dispose);
    }

    protected override void pushFixture()
    {
        base.pushFixture();
        destroyAllFixtures();
    }

    protected override void pushBody()
    {
        _damageObject.deleteContact();
        base.pushBody();
    }

    protected override void pushNode()
    {
        heard?.EventReached -= OnAnimationEvent;
        heard = null;
        bulletNode.stop();
        sa = null;
        base.pushNode();
    }

    protected override void deleteExtraParts()
    {
        base.deleteExtraParts();
        _damageObject.deleteDamageUnit();
    }

    private void OnAnimationEvent(Skeleton figure, AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name == "event.sfx.play")
            GameSoundManager.playSFX(happened.Text);
        else if (needAnimationEvent)
            AnimationEvent(track, happened);
    }
}
