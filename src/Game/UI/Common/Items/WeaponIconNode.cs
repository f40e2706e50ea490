using System.Globalization;

namespace CommonUI;

/// <summary>A piece of equipment on the colour of its quality, with its stars.</summary>
// TODO: vanity - costumes; equipment - the level of smithing
public partial class WeaponIconNode
{
    private const int ManyStars = 6;

    public EquipmentInstance? equipmentInstance { get; private set; }

    public EquipmentData? equipmentData { get; private set; }

    public EquipmentConfig? equipmentConfig => equipmentData?.config;

    public void reload(EquipmentConfig? config) => reload(config == null ? null : EquipmentDataHandler.Instance.dataRoot?.getData(config.id));

    /// <summary>Any piece of that kind; none leaves the cell empty.</summary>
    public void reload(EquipmentData? data)
    {
        Clear();
        if (data == null)
            return;

        equipmentData = data;
        iconNode.Url = data.config.url;
        nameLabel.Text = data.name;
        levelLabel.Alpha = data.isMaterial ? 0 : 1;
        setStar(data.config.quality.id);
        Scope.Listen(data, it => it.favorChangeEvent += reloadFavor);
        reloadFavor(data);
    }

    /// <summary>One that the player owns: it keeps the colour that it came with, and shows the stars that it has now.</summary>
    public void reload(EquipmentInstance? instance)
    {
        reload(instance?.equipmentData);
        if (instance == null)
            return;

        equipmentInstance = instance;
        hideLevelLabel.SelectedIndex = 0;
        levelLabel.Text = instance.level.ToString(CultureInfo.InvariantCulture);
        ShowStars(instance.quality + 1);
    }

    /// <param name="count">The quality: 0 is one star.</param>
    public void setStar(int count)
    {
        page.SelectedIndex = count + 1;
        ShowStars(count + 1);
    }

    public void ShowStars(int stars)
    {
        starList.ItemCount = stars;
        starList.ColumnGap = stars >= ManyStars ? -40 : -30;
    }

    public void Clear()
    {
        Scope.Clear();
        (equipmentData, equipmentInstance) = (null, null);
        iconNode.Url = "";
        page.SelectedIndex = isForged.SelectedIndex = isVanity.SelectedIndex = isFavor.SelectedIndex = isProtected.SelectedIndex = 0;
        hideLevelLabel.SelectedIndex = 1;
        starListType.SelectedPage = "normal";
        starList.ItemCount = 0;
    }

    private void reloadFavor(EquipmentData data) => isFavor.SelectedIndex = data.favor ? 1 : 0;
}
