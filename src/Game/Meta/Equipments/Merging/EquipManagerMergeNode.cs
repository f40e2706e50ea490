/*
 * Shows the merge recipes by tab. reload groups them, labels the tab buttons and then fills the
 * list for the tab already selected; later tab changes refill it from the stored groups. The
 * groups must therefore exist before onTabChange runs, and only another reload regroups the
 * recipes.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>The recipes, under up to five tabs. Each recipe's configuration names its tab.</summary>
public partial class EquipManagerMergeNode
{
    private const string Rules =
        "1.合成5星/4星/3星指定武器，需要3把初始为4星/3星/2星的同类武器，且每把武器的技能总等级数达到20级\n2.技能等级可以通过吃相同装备、残破的九天玄铁、九天玄铁进行提升\n3.残破的九天玄铁，需要2件初始为4星的装备，或20件初始为3星的装备，即可进行合成\n4.九天玄铁，需要1件初始为5星的装备，或10个残破的九天玄铁，即可进行合成\n5.30个白银装备 / 武器宝箱钥匙，可合成1个黄金装备 / 武器宝箱钥匙";

    private EducationNode educationNode = null!;
    private List<IGrouping<string?, EquipMergeData>> tabDataList = [];

    public void reload(EducationNode educationNode)
    {
        this.educationNode = educationNode;
        reloadTabNode();
        tab.Changed.Add(onTabChange);
        onTabChange();
    }

    protected override void OnCreated() => infoBtn.Clicked.Add(onClickInfoBtn);

    private static void onClickInfoBtn() => PopupManager.Instance.ShowWindow(
        new SimpleAlertWindow(LocalizedUtils.StringForKey("系统规则"), LocalizedUtils.StringForKey(Rules), SimpleAlertWindowType.NoBtn)
        {
            alignType = Align.Left,
        });

    private void reloadTabNode()
    {
        // Groups keep the order in which their tabs first occur: recipes with tabs B, A, B give
        // tab B with two recipes, then A.
        tabDataList = [.. educationNode.mainData.equipmentDataRoot.mergeList.GroupBy(static recipe => recipe.config.tab)];
        Button[] tabBtnList = [tabBtn1, tabBtn2, tabBtn3, tabBtn4, tabBtn5];
        foreach (var (place, button) in tabBtnList.Index())
        {
            // With three groups the last two buttons are hidden; the check also keeps the index
            // below within the groups.
            button.Visible = place < tabDataList.Count;
            if (button.Visible)
                button.Text = LocalizedUtils.StringForKey(tabDataList[place].Key);
        }
    }

    private void onTabChange()
    {
        // A selected index without a group gives an empty list instead of an exception.
        var recipes = tabDataList.ElementAtOrDefault(tab.SelectedIndex)?.ToList() ?? [];
        // Emptied first, so that no row of the former tab remains when the chooser starts to index
        // the new recipes.
        list.ItemCount = 0;
        // Recipes without piece slots get the resource cell. The renderer's two casts mirror this
        // choice: the one that does not match gives null and its call is skipped.
        list.ChooseItem = index => recipes[index].material.Count == 0 ? ResourceManagerMergeCellNode.URL : EquipManagerMergeCellNode.URL;
        list.Fill(recipes, (UIComponent row, EquipMergeData recipe) =>
        {
            (row as ResourceManagerMergeCellNode)?.reload(educationNode, recipe);
            (row as EquipManagerMergeCellNode)?.reload(educationNode, recipe);
        });
        list.Scroll!.PosY = 0;
    }
}
