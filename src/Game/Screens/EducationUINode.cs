using Game.Screens;

namespace EducationUI;

// TODO: main screen - its pages
public partial class EducationUINode
{
    private EduTab _eduTab;

    /// <summary>The page before, and the one that is open now.</summary>
    public event Action<EduTab, EduTab>? tabChangeEvent;

    public EduTab eduTab
    {
        get => _eduTab;
        set
        {
            if (_eduTab == value)
                return;

            var before = _eduTab;
            _eduTab = value;
            tabNode.page.SelectedIndex = (int)value;
            tabChangeEvent?.Invoke(before, value);
        }
    }

    /// <summary>Opens the books of the talent page.</summary>
    public void showBooks() { }

    /// <summary>Opens the hidden trials of the trial page.</summary>
    public void showMysteries() { }

    /// <summary>Opens the pages that are free by now.</summary>
    public void reloadLockStatus() { }
}
