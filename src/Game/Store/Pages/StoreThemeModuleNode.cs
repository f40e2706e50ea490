/*
 * Splits a shelf's items by theme over four lists, one per tab. reloadList fills just the first
 * theme and each further FillMore the next, with filled as the position. Cards is the selected
 * tab's list, so a change of tab measures the height again.
 */
namespace StoreUI;

/// <summary>A shelf with a tab for each kind of weapon.</summary>
public partial class StoreThemeModuleNode : BaseStoreModuleNode
{
    private (string Name, UIList List, StoreThemeModuleTabBtn Button)[] themes = [];
    private int filled;

    protected override UIList Cards => themes[tab.SelectedIndex].List;

    /// <summary>Selects the theme for which the player has most keys.</summary>
    public override void getFocus()
    {
        // Items without keys are left out, so the tab stays as it is if he has none. It also stays
        // during a guide.
        if (!GuideDataHandler.Instance.IsGuiding && moduleData.itemList.Where(item => Keys(item) > 0).MaxBy(Keys) is { } best)
            tab.SelectedPage = best.config.theme!;

        int Keys(StoreItemData item) => KeysFor(educationData, item.getCurCost(educationData), goldOnly: true);
    }

    public override bool FillMore()
    {
        if (filled == themes.Length)
            return false;

        var (theme, cards, button) = themes[filled++];
        var items = moduleData.itemList.FindAll(item => item.config.theme == theme);
        ShowCards(cards, items);
        Scope.Fresh(theme).BindBadges(items.Select(static item => RedPointKey.StoreItem + item.id), button.isRedPoint);
        reloadHeight();
        return true;
    }

    protected override void OnCreated()
    {
        themes = [("fist", list1, tabBtn1), ("sword", list2, tabBtn2), ("blade", list3, tabBtn3), ("stick", list4, tabBtn4)];
        tab.Changed.Add(reloadHeight);
    }

    protected override void reloadList()
    {
        // Without this, a shelf filled before would count as complete and its new items would not
        // be shown.
        filled = 0;
        FillMore();
    }
}

/// <summary>The same at half the width, for chests.</summary>
public sealed partial class StoreThemeModuleNode2 : StoreThemeModuleNode;
