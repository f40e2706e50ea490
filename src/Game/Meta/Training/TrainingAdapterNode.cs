namespace TrainingUI;

/// <summary>
/// The frame of the training tab. Its <c>tab</c> follows the open page, and is "none" while another tab is shown.
/// </summary>
public partial class TrainingAdapterNode
{
    public bool isSelected
    {
        get;
        set
        {
            field = value;
            FollowPage();
        }
    }

    protected override void OnCreated() => mainNode.tab.Changed.Add(FollowPage);

    private void FollowPage() => tab.SelectedPage = isSelected ? mainNode.tab.SelectedPage : "none";
}
