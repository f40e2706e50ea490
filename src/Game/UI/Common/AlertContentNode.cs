namespace CommonUI;

public partial class AlertContentNode
{
    /// <param name="page">The set of buttons.</param>
    /// <param name="okBtnTitle">Null keeps the usual one.</param>
    public void reload(string page, string? title, string? okBtnTitle, string? cancelBtnTitle)
    {
        status.SelectedPage = page;
        background.Text = string.IsNullOrEmpty(title) ? LocalizedUtils.StringForKey("提示") : title;
        confirmButton.Text = okBtnTitle ?? confirmButton.Text;
        cancelButton.Text = cancelBtnTitle ?? cancelButton.Text;
    }

    public void ShowContent(string? text)
    {
        contentLabel.Balanced = contentLabel.Align == Align.Center;
        contentLabel.Text = text ?? "";
        ground.SelectedPage = contentLabel.Text.Contains("[color=", StringComparison.Ordinal)
            ? "ink"
            : "paper"; // coloured words vanish on paper
    }
}
