using Game.App;

namespace Game.UI.Common;

/// <summary>Hides the change from one scene to the next.</summary>
// TODO: windows - changing scenes
public sealed class TransitionWindow(SceneName sceneName, int type) : WindowWithoutLayout
{
    public SceneName sceneName { get; } = sceneName;

    public int type { get; } = type;

    protected override void Answer() => Global.Instance.LoadNewScene(sceneName);
}
