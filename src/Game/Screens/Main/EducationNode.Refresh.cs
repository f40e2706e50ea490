namespace EducationUI;

/// <summary>Parts of the screen that are updated at the end of a frame, once however often their data has changed.</summary>
public partial class EducationNode
{
    private const int PlayerName = 1;

    private readonly Dictionary<int, EducationUITriggerObject> _uiObjs = [];

    /// <param name="action">Added to the key's other actions.</param>
    public void addUIObject(int key, Action action)
    {
        if (!_uiObjs.TryGetValue(key, out var trigger))
            _uiObjs[key] = trigger = new EducationUITriggerObject(key);
        trigger.action += action;
    }

    /// <summary>Runs the key's actions at the end of this frame.</summary>
    public void addUpdateUI(int key)
    {
        if (_uiObjs.TryGetValue(key, out var trigger))
            trigger.trigger = true;
    }

    public void updateUserUI() => addUpdateUI(PlayerName);

    public void lateUpdateUI(float dt)
    {
        foreach (var trigger in _uiObjs.Values)
        {
            if (trigger.trigger)
                trigger.triggerAction();
        }
    }

    private void startRefresh()
    {
        _uiObjs.Clear();
        addUIObject(PlayerName, laterUpdateUserUI);
        updateUserUI();
    }

    private void onChangeUserData() => updateUserUI();

    private void laterUpdateUserUI() =>
        topNode.playerNode.nameLabel.Text = topNode2.playerNode.nameLabel.Text = Markup.Escape(mainData.playerData.showName);
}
