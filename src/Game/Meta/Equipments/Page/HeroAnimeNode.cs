/*
 * Builds the hero's skeleton and dresses it from his plain skin, the loadout and the costumes. The
 * reload overloads chain from four arguments down to one, each storing what it was given, and end
 * in reloadSa, which rebuilds the figure from the stored fields. The four-argument form must come
 * first, because it sets heroData and educationData and attaches the events that later call
 * reloadSa. HeroSaNode listens to changeSaEvent to return to its idle pose.
 */
namespace EquipmentUI;

/// <summary>The hero's figure on a screen, in the skin that his loadout and costumes give him.</summary>
public partial class HeroAnimeNode
{
    private const float FigureScale = 1.65f;

    private EducationData educationData = null!;
    private HeroData heroData = null!;

    /// <summary>Raised when the skeleton was rebuilt.</summary>
    public event Action? changeSaEvent;

    public SkinConfig? skinConfig { get; private set; }

    public SkeletonAnimation? sa { get; private set; }

    public HeroSuitData? suitData { get; private set; }

    public HeroVanitySuitData? vanitySuitData { get; private set; }

    public void reload(EducationData educationData, HeroSuitData? suitData, HeroVanitySuitData? vanityData, HeroData heroData)
    {
        Scope.Renew(educationData.mainNode);
        (this.educationData, this.heroData) = (educationData, heroData);
        Scope.Listen(educationData, it =>
        {
            it.equipEquipmentToSuitAction += (_, _) => reloadSa();
            it.unequipEquipmentFromSuitAction += (_, _) => reloadSa();
            it.equipVanityEvent += OnVanityChanged;
            it.unEquipVanityEvent += OnVanityChanged;
            it.hideVanityEvent += (_, _) => reloadSa();
        });
        reload(suitData, vanityData);
    }

    public void reload(HeroSuitData? suitData, HeroVanitySuitData? vanityData)
    {
        this.suitData = suitData;
        reload(vanityData);
    }

    public void reload(HeroVanitySuitData? vanityData)
    {
        vanitySuitData = vanityData;
        reloadSa();
    }

    public void reloadSa()
    {
        var plain = heroData.config.basic?.skinConfig;
        // The first skin present wins. With the costume skin hidden and no costume weapon, for
        // example, the loadout's own weapon decides.
        skinConfig = Shown(vanitySuitData?.skin) ?? Shown(vanitySuitData?.weapon) ?? suitData?.weapon?.config.skinConfig
            ?? vanitySuitData?.config.initSkin ?? plain;
        // A skin without a skeleton of its own is put on the skeleton of the next skin in this list.
        var figure = new[] { skinConfig, suitData?.weapon?.config.skinConfig, vanitySuitData?.config.initSkin, plain }
            .Select(static skin => skin?.Basic?.Sa).FirstOrDefault(static name => !string.IsNullOrEmpty(name));
        sa = figure == null ? null : SkeletonAnimation_Init.getSkeletonAnimationGGraph(figure, graph, FigureScale);
        if (sa != null && skinConfig?.Basic is not { DisableSlot: true })
        {
            // The main skin goes first, then the armour, then the costumes, so that a later layer
            // can replace slots that an earlier one filled.
            Wear(skinConfig);
            foreach (var piece in suitData?.equipments.Values.Where(static worn => !worn.config.isWeapon) ?? [])
                Wear(piece.config.skinConfig);
            foreach (var costume in vanitySuitData?.vanities.Values.Where(IsWornOver) ?? [])
                Wear(costume.config.skinConfig);
        }

        sa?.setAnimation("hold", true);
        changeSaEvent?.Invoke();
    }

    private static SkinConfig? Shown(VanityData? costume) => costume is { hide: false } ? costume.config.skinConfig : null;

    /// <summary>
    /// The lookup has to return this very costume, so one that gives way to another is left off.
    /// Without a vanityDataRoot the comparison is with null and no costume is added.
    /// </summary>
    private bool IsWornOver(VanityData costume) => costume.config.type != EquipmentSlot.Weapon && !costume.hide
        && educationData.vanityDataRoot?.getMutexVanityData(costume, vanitySuitData!.id) == costume;

    private void Wear(SkinConfig? skin)
    {
        if (skin?.MaleSpine is { } slots)
            SkeletonAnimation_Init.updateSkinSlots(sa!, slots);
    }

    private void OnVanityChanged(VanityData costume)
    {
        // Common and Skin costumes concern a set of any weapon type, others only a set of their
        // own type. Without a costume set there is nothing to redraw.
        var school = costume.config.weaponType;
        if (vanitySuitData != null
            && (school is WeaponCategory.Common or WeaponCategory.Skin || school == vanitySuitData.config.weaponType))
            reloadSa();
    }
}
