using EducationUI;

namespace Game.Battle;

/// <summary>
/// Damage over time on a unit, such as poison. Each further hit of the same kind adds a layer, which hurts and ends in its own
/// time.
/// </summary>
public class UnitDotObject : UnitBuffObject
{
    /// <summary>The greatest number of layers that count and are displayed. More may be running.</summary>
    public const int maxLayer = 10;

    /// <summary>Fumes rise from all poisoned foes at once, and their faces must stay visible.</summary>
    private const float FumeSize = 0.7f;

    /// <summary>Sixty frames add up to a little less than a second. A layer's last tick falls on its end, and a frame later is too late.</summary>
    private const float Rounding = 0.001f;

    private static readonly string[] DotAnimes = ["book2", "book1"];

    /// <summary>Its name on the unit.</summary>
    public string key { get; set; } = "";

    public UnitDotStatus status { get; private set; }

    /// <summary>The layers, the oldest first.</summary>
    public ExtendList<UnitDotCreateObject> createObjs { get; private set; } = [];

    /// <summary>The effect's figure on the unit.</summary>
    public SkeletonAnimation? sa { get; private set; }

    /// <summary>The icon over the unit's head, with the number of layers.</summary>
    public UnitDotNode? textNode { get; private set; }

    /// <summary>Bonuses of skills, which are added to each layer's own rate.</summary>
    public MultiplyObjectByDouble atkRateObj { get; private set; } = new(0, UnitCalculate.Add);

    public override string url => "ui://EducationUI/buff_中毒";

    public override UnitBuffType type => UnitBuffType.dot;

    public override UIObject? uiNode => textNode;

    public int showCount => Math.Min(createObjs.Count, maxLayer);

    public override void start(HealthUnit unit)
    {
        base.start(unit);
        createObjs = [];
        atkRateObj = new MultiplyObjectByDouble(0, UnitCalculate.Add);
        status = UnitDotStatus.Stay;

        ShowBadge();
        ShowEffect();
        unit.damageTextObject.addRandomOffsetText(
            LocalizedUtils.StringForKey("烟雾效果"), DamageTextType.dot, DamageAnimeType.skill);
    }

    /// <summary>Adds a layer.</summary>
    public void resetDot(UnitDotCreateObject createObj)
    {
        createObjs.Add(createObj);
        createObj.totalTime = createObj.sourceUnit.dotTime + createObj.time;
        resetCount(showCount);
    }

    /// <summary>Removes the oldest layers.</summary>
    public void removeDot(int count)
    {
        createObjs.RemoveRange(0, Math.Clamp(count, 0, createObjs.Count));
        resetCount(showCount);
    }

    public override void resetCount(int cnt = 1)
    {
        base.resetCount(cnt);
        textNode?.label2.Text = $"x{cnt}";
    }

    public override void update(float dt)
    {
        if (status != UnitDotStatus.Stay)
            return;

        if (sa?.parent is { } field)
            sa.xy = unit.getHurtXY(field) + ((unit as Foe)?.DrawnAside ?? Vector2.Zero);

        var layers = createObjs.Array;
        var anyOver = false;
        for (var i = 0; i < layers.Length; i++)
        {
            var layer = layers[i];
            layer.currentDelay += dt;
            if (layer.currentDelay >= layer.interval - Rounding)
            {
                layer.currentDelay = 0;
                Tick(layer, i == 0, layers.Length);
            }

            layer.currentTime += dt;
            anyOver |= layer.currentTime >= layer.totalTime;
        }

        if (!anyOver)
            return;

        createObjs.RemoveAll(static layer => layer.currentTime >= layer.totalTime);
        resetCount(showCount);
    }

    public void triggerDamage(UnitDotCreateObject createObj, int totalLayer)
    {
        var source = createObj.sourceUnit;
        var layers = Math.Min(totalLayer, maxLayer);
        var perLayer = source.multiLayerDotDamageRate + (createObj.dotConfig?.multiLayerDamageRate ?? 0);
        var rate = (atkRateObj.result + createObj.attackRate) * (1 + perLayer * (layers - 1) + source.multiDotDamageRate);

        var parameters = new UnitHurtParameters(UnitHurtType.Dot)
        {
            triggerSound = false,
            targetUnit = unit,
            sourceUnit = source,
            dotLayer = totalLayer,
            change = -(rate * BaseDamage(createObj)),
        };
        parameters.addHurtType(UnitHurtType.Inner);
        parameters.hurt();
    }

    public override void updateUI(float offset)
    {
        if (textNode?.Parent is { } layer)
            textNode.Position = unit.getHeadXY(layer, new Vector2(-offset, unit.getHeadHeight(HeadUIOrder.Buff)));
    }

    public override void runClear()
    {
        base.runClear();
        OnHiddenChanged(true);
        OnHideUIChanged(true);
    }

    public override void stop()
    {
        unit.hideUIChangedEvent -= OnHideUIChanged;
        unit.hiddenChangedEvent -= OnHiddenChanged;
        status = UnitDotStatus.None;
        sa?.removeFromParent();
        sa = null;
        if (textNode != null)
            UIAction.stopActionByTag(textNode, Animate);
        unit.mainNode.pushUnitDotNode(textNode);
        textNode = null;
        base.stop();
    }

    private static double BaseDamage(UnitDotCreateObject layer)
    {
        var attack = layer.sourceUnit.healthIns.attack;
        if (layer.damageType == DotDamageType.DamageBase)
            return attack;

        var weapon = layer.sourceUnit is Hero hero ? layer.weaponData ?? hero.curWeaponData : null;
        var skill = layer.damageType switch
        {
            DotDamageType.DamageSkill1 => weapon?.skill1Instance,
            DotDamageType.DamageSkill2 => weapon?.skill2Instance,
            DotDamageType.DamageSkill3 => weapon?.skill3Instance,
            _ => null,
        };
        return attack * (skill?.totalDamageRate ?? 0);
    }

    private void Tick(UnitDotCreateObject layer, bool first, int count)
    {
        var layerType = layer.dotConfig?.layerType;
        if (layerType == DotLayerType.All)
            triggerDamage(layer, 1);
        else if (layerType == DotLayerType.First && first)
            triggerDamage(layer, count);
        else
            return;

        sa?.runSeriesAnimationAsINode(DotAnimes);
    }

    private void ShowBadge()
    {
        textNode = unit.mainNode.popUnitDotNode();
        if (textNode == null)
            return;

        unit.mainNode.battleNode.bgUINode.AddChild(textNode);
        textNode.SetPivot(0.5f, 0.5f, asAnchor: true);
        textNode.Scale = Vector2.One;
        textNode.Alpha = 1; // its last layers may have run out while it was fading
        updateUI(0);
        OnHideUIChanged(unit.hideUI);
        unit.hideUIChangedEvent += OnHideUIChanged;
    }

    private void ShowEffect()
    {
        if (unit.parent is not { } field)
            return;

        sa = field.PutFigure("eft_book_5", unit.getHurtXY(field), SortingLayer.UnitEffect, scale: FumeSize);
        if (sa == null)
            return;

        sa.setAnimation(DotAnimes[^1], loop: true);
        OnHiddenChanged(unit.isHidden);
        unit.hiddenChangedEvent += OnHiddenChanged;
    }

    private void OnHideUIChanged(bool hide)
    {
        textNode?.Visible = !hide;
    }

    private void OnHiddenChanged(bool hidden)
    {
        sa?.visible = !hidden;
    }
}

public enum UnitDotStatus
{
    None = 0,
    Stay = 2,
}
