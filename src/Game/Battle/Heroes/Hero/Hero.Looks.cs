namespace Game.Battle;

/// <summary>
/// The skins of everything that the hero wears. All of them change his slots; one of them decides which figure he has.
/// </summary>
public partial class Hero
{
    public const float ShadowOpacity = 0.3f;

    private static readonly Color ShadowInk = Color.Parse("#7F95D0");

    private static readonly SkinIns Invisible = new(new SkinConfig(), SkinIns.WeaponType, SkinPriority.Default);

    public event Action<SkinIns>? skinAddEvent;

    public event Action<SkinIns>? skinRemoveEvent;

    public event Action? changeGenderEvent;

    /// <summary>Raised when the hero has another figure.</summary>
    public event Action? changeSaEvent;

    public string gender { get; private set; } = HeroGender.male;

    public bool isFemale => gender == HeroGender.female;

    /// <summary>The skin that decides the figure.</summary>
    public SkinIns skinIns { get; private set; } = Invisible;

    /// <summary>The skin of the weapon, which would decide the figure if he wore no costume.</summary>
    public SkinIns? weaponSkinIns { get; private set; }

    /// <summary>The skins of everything that he wears; later ones cover earlier ones.</summary>
    public List<SkinIns> skinInses { get; private set; } = [];

    /// <summary>The name of a figure that replaces the usual one for a while.</summary>
    public string? targetSaName { get; set; }

    /// <summary>Draws a copy of the hero as a pale shadow in one colour, so that nobody takes it for him.</summary>
    public static void Shade(SkeletonAnimation copy)
    {
        copy.setAlpha(ShadowOpacity);
        (copy.state.Silhouette, copy.state.FadesAsOne) = (ShadowInk, true);
    }

    /// <summary>The auras of his books and abilities.</summary>
    public AuraTurns auras { get; } = new();

    public SkinIns getSkinIns() => skinIns;

    /// <summary>Whether the current figure ignores the skins of other items.</summary>
    public bool disableSlot() => skinIns.config.Basic?.DisableSlot == true;

    /// <param name="type">The equipment slot that the skin belongs to.</param>
    /// <param name="priority">One of <see cref="SkinPriority"/>.</param>
    public SkinIns? addSkin(SkinConfig? skin, int type, int priority = SkinPriority.Equipment, bool reloadSa = true)
    {
        if (skin == null)
            return null;

        var added = new SkinIns(skin, type, priority);
        skinInses.Add(added);
        ChooseFigure();
        skinAddEvent?.Invoke(added); // his node dresses him anew
        if (reloadSa)
            changeSaEvent?.Invoke();
        return added;
    }

    /// <param name="dispose">The hero is leaving and needs no other figure.</param>
    public void removeSkin(SkinIns? skin, bool dispose = false)
    {
        if (skin == null || !skinInses.Remove(skin))
            return;

        if (!dispose)
            ChooseFigure();
        skinRemoveEvent?.Invoke(skin);
        if (!dispose)
            changeSaEvent?.Invoke();
    }

    private void startSkin()
    {
        gender = HeroGender.male;
        skinInses = [];
        skinIns = Invisible;
        addSkin(heroConfig.basic.skinConfig, SkinIns.WeaponType, SkinPriority.Default, reloadSa: false);
        if (config?.GetValueOrDefault("sourceUnit") is Hero original)
            WearArmourOf(original);
    }

    /// <summary>A copy has a weapon of its own, but of the armour only the look.</summary>
    private void WearArmourOf(Hero original)
    {
        foreach (var worn in original.equipmentInsList)
        {
            if (worn is { config.isWeapon: false, skinIns: { } skin })
                addSkin(skin.config, skin.type, skin.priority, reloadSa: false);
        }
    }

    private void stopSkin()
    {
        skinAddEvent = null;
        skinRemoveEvent = null;
        changeSaEvent = null;
        changeGenderEvent = null;
    }

    /// <summary>
    /// Chooses the skin with the highest priority that has a figure; of several, the one that its data row orders last.
    /// </summary>
    private void ChooseFigure()
    {
        skinInses = [.. skinInses.OrderBy(static skin => skin.config.Basic?.Priority ?? 0)];
        SkinIns? seen = null;
        weaponSkinIns = null;
        foreach (var skin in skinInses)
        {
            if (string.IsNullOrEmpty(skin.config.Basic?.Sa) || skin.priority < seen?.priority)
                continue;

            seen = skin;
            if (skin.priority == SkinPriority.Equipment)
                weaponSkinIns = skin;
        }

        skinIns = seen ?? Invisible;
    }
}
