namespace Game.Battle;

/// <summary>
/// The hero's node with his figure, which shows everything that he wears. It is updated as soon as he changes his equipment.
/// </summary>
public partial class HeroNode : FighterNode
{
    private const string HandSlots = "hand";

    /// <summary>Raised when the hero has another figure.</summary>
    public event Action? changeSaEvent;

    public Hero? hero { get; private set; }

    /// <summary>The figure's key.</summary>
    public string? saName { get; private set; }

    /// <summary>The name of the slot that shows the weapon in his hand.</summary>
    public string? weaponSlotName { get; private set; }

    /// <summary>The name of another form of the weapon, which an ability shows for a while.</summary>
    public string? spineName { get; set; }

    /// <summary>Called once the node belongs to its hero.</summary>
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

    /// <param name="bySpineName">Prefers the form that <see cref="spineName"/> names.</param>
    public SpineConfig? getSpineConfig(SkinConfig skinConfig, bool bySpineName = true)
    {
        if (bySpineName && spineName != null && skinConfig.Spines.TryGetValue(spineName, out var named))
            return named;

        return hero is { isFemale: true } ? skinConfig.FemaleSpine ?? skinConfig.MaleSpine : skinConfig.MaleSpine;
    }

    /// <summary>Updates the figure's slots. Skins that were added later cover earlier ones.</summary>
    public void changeSlot()
    {
        weaponSlotName = null;
        if (hero == null || sa == null)
            return;

        if (hero.weaponSkinIns is { } weapon && getSpineConfig(weapon.config)?.Spine.GetValueOrDefault(HandSlots) is { } hand)
            weaponSlotName = hand.Slot.Values.FirstOrDefault(static name => name.Length > 0);
        if (!hero.disableSlot())
            Wear(hero.skinIns, sa);
        PutClothesOn(sa);
    }

    /// <summary>Changes another figure of the hero into what he wears now.</summary>
    public void Dress(SkeletonAnimation figure)
    {
        figure.state.Undress();
        PutClothesOn(figure);
    }

    public void changeSlotBySpineName(string? spineName)
    {
        this.spineName = spineName;
        changeSlot();
    }

    /// <summary>Removes the weapon from the hand of a figure that ignores the skins of other items.</summary>
    public void removeWeaponSlot()
    {
        if (hero is not { weaponSkinIns: not null } || !hero.disableSlot())
            return;

        sa?.setAttachment("Rweapon", null);
        sa?.setAttachment("Lweapon", null);
    }

    public void setDirection(float sx) => scaleX = sx;

    /// <summary>The top of the hero's head in his current pose, in the screen element's space; null without a figure.</summary>
    public Vector2? CrownPos(UIObject target) => sa?.getBonePosition(target, "crown");

    /// <summary>Puts the hero's gear on a figure; not the weapon, since only the figure of its school can hold it.</summary>
    private void PutClothesOn(SkeletonAnimation figure)
    {
        if (hero == null || hero.disableSlot())
            return;

        foreach (var skin in hero.skinInses)
        {
            if (skin.type is not (SkinIns.WeaponType or SkinIns.BodyType))
                Wear(skin, figure);
        }
    }

    private void Wear(SkinIns skin, SkeletonAnimation figure)
    {
        if (getSpineConfig(skin.config, bySpineName: false) is { } spine)
            SkeletonAnimation_Init.updateSkinSlots(figure, spine);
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
