/*
 * Edits one SimpleRewardConfig in place through two linked choices, category and item, and a typed
 * amount. Show creates the panel, fills it from the reward through reload and places it near the
 * clicked object. itemIdList runs parallel to the entries of itemPopBox, and reloadItemByCategory
 * renews both together, so that a selected index finds its id. The reward is written only when the
 * close button is tapped; callBack then lets the caller redraw.
 */
using System.Globalization;

namespace MailUI;

/// <summary>A panel for editing kind, item and amount of a reward of a new mail.</summary>
public partial class MailSetRewardAddNode
{
    /// <summary>The default amount of a resource; for anything else it is one.</summary>
    public const int UsualAmount = 1000;

    private const float AboveClicked = 150;

    private static readonly int[] categoryList = [SimpleRewardType.Resource, SimpleRewardType.Equipment, SimpleRewardType.Chest];

    private int[] itemIdList = [];

    /// <summary>
    /// No selection (-1), as Array.IndexOf gives for a kind outside categoryList, counts as the
    /// first category, Resource.
    /// </summary>
    private int ChosenType => categoryList[Math.Max(0, categoryPopBox.SelectedIndex)];

    /// <summary>The panel is disposed with <paramref name="clickObj"/> at the latest.</summary>
    public static void Show(SimpleRewardConfig rewardConfig, UIObject clickObj, Action callBack)
    {
        var picker = CreateInstance()!;
        clickObj.Scope.Fresh("picker").Defer(picker.Dispose);
        picker.reload(rewardConfig, callBack);
        picker.UpdateInstancePos(clickObj);
    }

    private void reload(SimpleRewardConfig reward, Action callBack)
    {
        categoryPopBox.Items = [.. categoryList.Select(SimpleRewardType.GetRewardTypeName)];
        categoryPopBox.SelectedIndex = Array.IndexOf(categoryList, reward.rewardType);
        // Added after the index is set, so that opening the panel can't replace the reward's item
        // and amount with the defaults.
        categoryPopBox.Changed.Add(onCategoryPopBoxChanged);
        reloadItemByCategory();
        itemPopBox.SelectedIndex = Array.IndexOf(itemIdList, reward.rewardId);
        countLabel.Text = $"{(int)reward.count}";
        closeButton.Clicked.Add(() =>
        {
            Visible = false;
            // Without a chosen item the panel just hides: the reward stays as it was and callBack
            // isn't called.
            if (itemPopBox.SelectedIndex < 0)
                return;

            (reward.rewardType, reward.rewardId) = (ChosenType, itemIdList[itemPopBox.SelectedIndex]);
            // The invariant culture reads "2.5" as 2.5 and "1,000" as 1000 on every machine. Text
            // that is no number gives 0.
            reward.count = double.TryParse(countLabel.Text, CultureInfo.InvariantCulture, out var count) ? count : 0;
            callBack();
        });
    }

    private void onCategoryPopBoxChanged()
    {
        reloadItemByCategory();
        itemPopBox.SelectedIndex = 0;
        countLabel.Text = $"{(ChosenType == SimpleRewardType.Resource ? UsualAmount : 1)}";
    }

    private void reloadItemByCategory()
    {
        (int Id, string? Name)[] items = ChosenType switch
        {
            SimpleRewardType.Equipment =>
                [.. EquipmentDataHandler.Instance.configRoot.configList.Select(static one => (one.id, one.name))],
            SimpleRewardType.Chest =>
                [.. ChestDataHandler.Instance.configRoot.configList.Select(static one => (one.id, one.name))],
            _ => [.. Resource.Keys.Keys.Order().Select(static id => (id, (string?)Resource.getResourceName(id)))],
        };
        itemIdList = [.. items.Select(static item => item.Id)];
        itemPopBox.Items = [.. items.Select(static item => LocalizedUtils.StringForKey(item.Name))];
    }

    private void UpdateInstancePos(UIObject clickObj)
    {
        var root = UIRoot.Instance;
        var middle = clickObj.ToRoot(new Vector2(0, clickObj.Height / 2)).Y;
        root.AddChild(this);
        SetPivot(0.5f, 1, asAnchor: true);
        // The pivot is at the bottom centre, so y is the panel's lower edge. With a root 1000
        // high, a panel of 300 and a middle of 400, 400 - 150 = 250 is raised to 300 and the top
        // edge lies at 0. The panel may be at most half as high as the root, or Math.Clamp throws.
        SetPosition(root.Width / 2, Math.Clamp(middle - AboveClicked, Height, root.Height - Height));
    }
}
