using System.Numerics;
using Engine;
using Engine.Scenes;
using Engine.UI;
using Game.Core;

namespace Game.App;

/// <summary>What is there whatever the scene: short notices over everything.</summary>
// TODO: application object
public sealed class Global : SingletonData<Global>
{
    /// <summary>Wait to be shown, the oldest first.</summary>
    // TODO: toasts - show them
    public List<NoticeStruct> showNoticeStructs { get; } = [];

    /// <summary>The player turns to the game, or away from it.</summary>
    // TODO: application object - raise it
    public event Action<bool>? OnFocus;

    /// <summary>The game goes out of sight, or comes back.</summary>
    // TODO: application object - raise it
    public event Action<bool>? OnPause;

    /// <summary>By table: what was saved for the server before the state hub was there to take it.</summary>
    public Dictionary<string, string> packValues { get; } = [];

    /// <summary>So many want the player to act with several fingers at once.</summary>
    // TODO: application object - tell the toolkit
    public int multiTouchCount { get; private set; }

    public void packValue(string key, string value) => packValues[key] = value;

    /// <summary>For the window, and for tests.</summary>
    public void SetFocus(bool focusStatus) => OnFocus?.Invoke(focusStatus);

    /// <summary>For the window, and for tests.</summary>
    public void SetPause(bool paused) => OnPause?.Invoke(paused);

    public void increaseMultiTouchCount() => multiTouchCount++;

    public void decreaseMultiTouchCount() => multiTouchCount--;

    /// <summary>The screen is so tall that it has a notch.</summary>
    // TODO: application object - ask the window
    public bool isBang { get; internal set; }

    /// <summary>Size of the screens, which never changes.</summary>
    public Vector2 RootWH { get; private set; }

    // What the server says while it is being repaired, and until when: whole seconds of its own time.
    // TODO: notices of the server
    public string displayTitle { get; private set; } = "";

    public string displayContent { get; private set; } = "";

    public int endTime { get; private set; }

    /// <summary>The player is in the main scene, with his battle and all that stands around it.</summary>
    public bool IsEduScene() => SceneLoader.Active?.Index == (int)SceneName.Education;

    public void LoadNewScene(SceneName scene) => SceneLoader.LoadAsync((int)scene);

    // TODO: application object - those who save hear of it first
    public void quitApplication() => GameLoop.Quit();

    /// <param name="merge">Show it together with others of the same moment.</param>
    public void showNoticeInformationNodeByString(string title, Vector2 pos, bool merge = false) =>
        showNoticeStructs.Add(new NoticeStruct(title, pos));

    protected override void OnInit() => RootWH = UIRoot.Instance.Size;
}
