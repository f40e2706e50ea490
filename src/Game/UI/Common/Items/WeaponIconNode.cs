using System.Globalization;

namespace CommonUI;

/// <summary>A piece of equipment or a costume on the colour of its quality, with its stars.</summary>
public partial class WeaponIconNode
{
    private const int ManyStars = 6;
    private const int LastStarredQuality = 7;
    private const string PlainStar = "ui://CommonUI/starIcon1", ForgedStar = "ui://CommonUI/starIcon2";

    public EquipmentInstance? equipmentInstance { get; private set; }

    public EquipmentData? equipmentData { get; private set; }

    public void reload(EquipmentConfig? config) =>
        reload(config == null ? null : EquipmentDataHandler.Instance.dataRoot?.getData(config.id));

    /// <summary>Shows a kind of piece; null leaves the cell empty.</summary>
    public void reload(EquipmentData? data)
    {
        if (data == null)
            Clear();
        else
            Show(data, null);
    }

    /// <summary>Shows a piece of the player, with its original colour and its current stars.</summary>
    public void reload(EquipmentInstance? instance)
    {
        if (instance?.equipmentData is { } kind)
            Show(kind, instance);
        else
            Clear();
    }

    public void reload(VanityConfig? config)
    {
        if (config == null)
            Clear();
        else
            ShowCostume(config.url, config.name, config.quality);
    }

    public void reload(RandomVanityConfig config) => ShowCostume(config.icon, config.name, config.quality);

    /// <param name="count">The quality: 0 for one star.</param>
    public void setStar(int count)
    {
        page.SelectedIndex = count + 1;
        ShowStars(count + 1);
    }

    public void setForged(bool forged)
    {
        var (stars, star) = (starList.ItemCount, forged ? ForgedStar : PlainStar);
        if (UIPackages.Normalize(starList.ItemUrl) == UIPackages.Normalize(star))
            return;

        (starList.ItemCount, starList.ItemUrl) = (0, star);
        ShowStars(stars);
    }

    public void ShowStars(int stars)
    {
        starList.ItemCount = stars;
        updateStarList();
    }

    /// <summary>Shows a range such as "4-5" instead of the stars; null shows the stars.</summary>
    public void ShowStarLabel(string? range) =>
        (starLabel.Text, starListType.SelectedPage) = (range ?? "", string.IsNullOrEmpty(range) ? "normal" : "special");

    public void ShowForge(int smithLevel) => (isForged.SelectedIndex, forgeLabel.Text) = (smithLevel > 0 ? 1 : 0, $"+{smithLevel}");

    public void Clear()
    {
        Scope.Clear();
        (equipmentData, equipmentInstance) = (null, null);
        iconNode.Url = "";
        page.SelectedIndex = isForged.SelectedIndex = isVanity.SelectedIndex = isFavor.SelectedIndex = isProtected.SelectedIndex = 0;
        hideLevelLabel.SelectedIndex = 1;
        starListType.SelectedPage = "normal";
        starList.ItemCount = 0;
        setForged(false);
    }

    protected override void OnCreated() => hideLevelLabel.Changed.Add(updateStarList);

    /// <summary>Sets everything once, without clearing first: long lists show dozens of cells in a frame.</summary>
    private void Show(EquipmentData kind, EquipmentInstance? piece)
    {
        Scope.Clear();
        (equipmentData, equipmentInstance) = (kind, piece);
        (iconNode.Url, nameLabel.Text) = (kind.config.url, kind.name);
        (page.SelectedIndex, hideLevelLabel.SelectedIndex) = (kind.config.quality.id + 1, piece == null ? 1 : 0);
        starListType.SelectedIndex = isVanity.SelectedIndex = isProtected.SelectedIndex = 0;
        levelLabel.Alpha = kind.isMaterial ? 0 : 1;
        if (piece != null)
            levelLabel.Text = piece.level.ToString(CultureInfo.InvariantCulture);
        setForged(false);
        ShowForge(piece?.smithLevel ?? 0);
        ShowStars((piece?.quality ?? kind.config.quality.id) + 1);
        Scope.Listen(kind, it => it.favorChangeEvent += reloadFavor);
        reloadFavor(kind);
    }

    private void ShowCostume(string? picture, string? name, int quality)
    {
        Clear();
        (iconNode.Url, nameLabel.Text) = (picture ?? "", LocalizedUtils.StringForKey(name));
        (isVanity.SelectedIndex, page.SelectedIndex) = (1, quality + 1);
        ShowStars(quality <= LastStarredQuality ? quality + 1 : 0);
    }

    private void updateStarList() => starList.ColumnGap = (starList.ItemCount >= ManyStars, hideLevelLabel.SelectedIndex == 0) switch
    {
        (true, true) => -40,
        (true, false) => -35,
        (false, true) => -30,
        (false, false) => -15,
    };

    private void reloadFavor(EquipmentData data) => isFavor.SelectedIndex = data.favor ? 1 : 0;
}
