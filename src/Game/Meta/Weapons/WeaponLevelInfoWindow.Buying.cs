using EquipmentUI;

namespace Game.Meta;

/// <summary>Sells one level or ten: for scrolls if the player has enough of them, otherwise for gems.</summary>
public sealed partial class WeaponLevelInfoWindow
{
    /// <summary>Whether the last purchase took scrolls. Fast taps after the last scroll haven't agreed to the gems that the button then asks for.</summary>
    private bool hasPaidScrolls;

    private int LevelsLeft => weaponData.config.maxLevel - weaponData.level;

    private void OfferLevels()
    {
        viewNode.levelUpBtn.Clicked.Add((EventContext click) =>
        {
            if (click.ClickCount <= 1 || !hasPaidScrolls)
                Buy(1, Resource.Gem);
        });
        viewNode.levelUpBtn2.Clicked.Add(() => Buy(1, Resource.WeaponExpJuan));
        Scope.OnSingleClick(viewNode.levelUp10Btn.Clicked, () => Buy(Block, Resource.Gem));
        Scope.OnSingleClick(viewNode.levelUp10Btn2.Clicked, () => Buy(Block, Resource.WeaponExpJuan));
        Scope.BindResource(Resource.Gem, reloadLevelUpBtn);
        Scope.BindResource(Resource.WeaponExpJuan, reloadLevelUpBtn);
    }

    private void reloadLevelUpBtn()
    {
        ShowOffer(1, viewNode.levelUpBtn, viewNode.levelUpBtn2);
        ShowOffer(Block, viewNode.levelUp10Btn, viewNode.levelUp10Btn2);
        viewNode.levelUp10Btn.Text = viewNode.levelUp10Btn2.Text = LocalizedUtils.StringForKey(LevelsLeft <= Block ? "提升到满级" : "提升10级");
    }

    private void ShowOffer(int levels, WeaponLevelUpBtn forGems, WeaponLevelUpBtn forScrolls)
    {
        var (gems, scrolls) = (Price(levels, Resource.Gem), Price(levels, Resource.WeaponExpJuan));
        var held = educationData.resourceShowCount(Resource.WeaponExpJuan);
        forScrolls.Visible = !weaponData.isMaxLevel && held >= scrolls;
        forScrolls.countLabel.Text = $"{ObjectConvert.toMPString(held)}/{ObjectConvert.toMPString(scrolls)}";
        forGems.Visible = !weaponData.isMaxLevel && held < scrolls;
        forGems.countLabel.Text = ObjectConvert.toMPString(gems);
        forGems.isEnough.SelectedIndex = educationData.resourceShowCount(Resource.Gem) >= gems ? 1 : 0;
    }

    /// <summary>The price of these levels, or of the remaining ones if there are fewer.</summary>
    private double Price(int levels, int resource) => Enumerable.Range(weaponData.level, Math.Clamp(LevelsLeft, 0, levels))
        .Sum(level => resource == Resource.Gem ? weaponData.getLevelUpGem(level) : weaponData.getLevelUpJuan(level));

    private void Buy(int levels, int resource)
    {
        if (weaponData.isMaxLevel)
            return;

        var price = Price(levels, resource);
        if (educationData.resourceShowCount(resource) < price)
        {
            educationNode.ResourceNotEnough(resource);
            return;
        }

        hasPaidScrolls = resource == Resource.WeaponExpJuan;
        educationData.costResource(resource, price);
        educationData.addWeaponLevel(weaponData, levels);
    }
}
