namespace NetworkLoadingUI;

/// <summary>Covers the screen while the player waits for the server. A short wait only blocks touches; a longer one is shown.</summary>
public partial class NetworkLoadingNode
{
    private const float _delay = 0.5f;

    private bool _show;

    public bool show
    {
        get => _show;
        set
        {
            if (_show == value)
                return;

            if (value)
            {
                UITimers.Add(_delay, 1, ShowAnimation);
                HideAnimation();
            }
            else
            {
                UITimers.Remove(ShowAnimation);
            }

            _show = Visible = value;
        }
    }

    public override void Dispose()
    {
        UITimers.Remove(ShowAnimation);
        base.Dispose();
    }

    private void ShowAnimation() => status.SelectedPage = "showAnimation";

    private void HideAnimation() => status.SelectedPage = "hideAnimation";
}
