namespace CommonUI;

/// <summary>The content of a reward cell for one kind of reward. It is reused in several cells.</summary>
public interface IItemContentNode
{
    /// <summary>Removes everything of the previous reward.</summary>
    void reset();
}

public partial class CommonItemNode : IItemContentNode
{
    public void reset()
    {
        countLabel.Text = "";
        deletCountLabel.Visible = false;
    }
}

public partial class WeaponItemNode : IItemContentNode
{
    public void reset()
    {
        showChip.SelectedIndex = 0;
        countLabel.Visible = deletCountLabel.Visible = false;
        weaponNode.Clear();
        weaponNode.hideNameLabel.SelectedIndex = 1;
    }

    protected override void OnCreated()
    {
        hideLabel.Changed.Add(PassOnPages);
        hideStar.Changed.Add(PassOnPages);
        hideLevelLabel.Changed.Add(PassOnPages);
    }

    private void PassOnPages()
    {
        (weaponNode.hideLabel.SelectedIndex, weaponNode.hideStar.SelectedIndex) = (hideLabel.SelectedIndex, hideStar.SelectedIndex);
        weaponNode.levelLabel.Visible = hideLevelLabel.SelectedIndex == 0;
    }
}

public partial class PropItemNode : IItemContentNode
{
    public void reset() { }
}

public partial class BlessItemNode : IItemContentNode
{
    public void reset() { }
}

public partial class SkillItemNode : IItemContentNode
{
    public void reset() { }
}

public partial class ItemCellBack
{
    /// <summary>The colour for a quality, which is the number of stars minus 1.</summary>
    public static string WorthOf(int quality) => quality switch
    {
        0 => "green",
        1 => "blue",
        2 => "purple",
        3 => "orange",
        _ => "gold",
    };
}
