namespace Game.Battle;

/// <summary>
/// What is seen of the hero: the figure of his current looks, dressed in all that he wears. It changes as soon as he does.
/// </summary>
public class HeroNode : UnitContactNode
{
    private const string HandSlots = "hand";

    /// <summary>He has another figure now.</summary>
    public event Action? changeSaEvent;

    public Hero? hero { get; private set; }

    public SkeletonAnimation? sa { get; private set; }

    /// <summary>The figure's key.</summary>
    public string? saName { get; private set; }

    /// <summary>What his weapon is called in his hand.</summary>
    public string? weaponSlotName { get; private set; }

    /// <summary>Another form of his weapon, for as long as an ability wants it.</summary>
    public string? spineName { get; set; }

    /// <summary>Once the node has its hero.</summary>
    public void reload()
    {
        StopListening();
        hero = unit as Hero;
        if (hero != null)
        {
            hero.skinAddEvent += OnSkinChanged;
            hero.skinRemoveEvent += OnSkinChanged;
            hero.changeGenderEvent += reloadSa;
        }

        reloadSa();
    }

    public override void onDisable()
    {
        base.onDisable();
        changeSaEvent = null;
        StopListening();
    }

    public void reloadSa()
    {
        if (sa?.parent == (INode)this) // a node that is used again gave its figure back, and another one may wear that now
            sa.removeFromParent();
        sa = null;
        saName = null;
        if (hero == null)
            return;

        size = getSkinSize();
        saName = getSkinAnimeName();
        sa = SkeletonAnimation_Init.getSkeletonAnimation(saName);
        if (sa != null)
        {
            addChild(sa, SortingLayer.Unit, 0);
            sa.enableSort = true;
            changeSlot();
            sa.setAnimation(Anime.Hold, true);
        }

        changeSaEvent?.Invoke();
    }

    public Vector2 getSkinSize() => hero?.skinIns.config.other is { } other ? new Vector2(other.Width, other.Height) : Vector2.Zero;

    public Vector2 getSkinOffset() => size - getSkinSize();

    public string getSkinAnimeName()
    {
        var skin = hero!.getSkinIns();
        var usual = skin.config.Basic?.Sa ?? "";
        return skin.type == SkinIns.BodyType || string.IsNullOrEmpty(hero.targetSaName) ? usual : hero.targetSaName;
    }

    /// <param name="bySpineName">Prefers the form that <see cref="spineName"/> asks for.</param>
    public SpineConfig? getSpineConfig(SkinConfig skinConfig, bool bySpineName = true)
    {
        if (bySpineName && spineName != null && skinConfig.Spines.TryGetValue(spineName, out var named))
            return named;

        return hero is { isFemale: true } ? skinConfig.FemaleSpine ?? skinConfig.MaleSpine : skinConfig.MaleSpine;
    }

    /// <summary>Dresses him anew. What he puts on last lies over the rest.</summary>
    public void changeSlot()
    {
        weaponSlotName = null;
        if (hero == null || sa == null)
            return;

        if (hero.weaponSkinIns is { } weapon && getSpineConfig(weapon.config)?.Spine.GetValueOrDefault(HandSlots) is { } hand)
            weaponSlotName = hand.Slot.Values.FirstOrDefault(static name => name.Length > 0);
        if (hero.disableSlot())
            return;

        Wear(hero.skinIns);
        foreach (var skin in hero.skinInses)
        {
            if (skin.type is not (SkinIns.WeaponType or SkinIns.BodyType))
                Wear(skin);
        }
    }

    public void changeSlotBySpineName(string? spineName)
    {
        this.spineName = spineName;
        changeSlot();
    }

    /// <summary>Figures that take nothing on also lay down their weapon.</summary>
    public void removeWeaponSlot()
    {
        if (hero is not { weaponSkinIns: not null } || !hero.disableSlot())
            return;

        sa?.setAttachment("Rweapon", null);
        sa?.setAttachment("Lweapon", null);
    }

    public void setDirection(float sx) => scaleX = sx;

    public void changeHeroSa(float direction)
    {
        if (sa != null)
            sa.scaleX = direction;
    }

    /// <summary>An area of that size around his feet.</summary>
    public Rect getContactArea(Vector2 sz) => new(x - sz.X / 2, y - height / 2 - sz.Y / 2, sz.X, sz.Y);

    public Vector2 getShootPos(INode targetNode) => sa.PointOf("shoot", targetNode);

    public Vector2 getShootPos(UIObject target) => sa.PointOf("shoot", target);

    public Vector2 getShoot1Pos(INode targetNode) => sa.PointOf("shoot1", targetNode);

    public Vector2 getShoot1Pos(UIObject target) => sa.PointOf("shoot1", target);

    public Vector2 getHurtPos(INode targetNode) => sa.PointOf("hurt", targetNode);

    public Vector2 getHurtPos(UIObject target) => sa.PointOf("hurt", target);

    public Vector2 getHeadPos(INode targetNode) => sa.PointOf("top", targetNode);

    public Vector2 getHeadPos(UIObject target) => sa.PointOf("top", target);

    /// <summary>The top of his head as he is posed now, on the screen; none without a figure.</summary>
    public Vector2? CrownPos(UIObject target) => sa?.getBonePosition(target, "crown");

    public Vector2 getCenterPos(INode targetNode) => sa.PointOf("center", targetNode);

    public Vector2 getCenterPos(UIObject target) => sa.PointOf("center", target);

    private void Wear(SkinIns skin)
    {
        if (getSpineConfig(skin.config, bySpineName: false) is { } spine)
            SkeletonAnimation_Init.updateSkinSlots(sa!, spine);
    }

    private void OnSkinChanged(SkinIns skin) => reloadSa();

    private void StopListening()
    {
        if (hero == null)
            return;

        hero.skinAddEvent -= OnSkinChanged;
        hero.skinRemoveEvent -= OnSkinChanged;
        hero.changeGenderEvent -= reloadSa;
        hero = null;
    }
}
