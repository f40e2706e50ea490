using Game.Core;

namespace Game.App;

/// <summary>What is set up once when the program starts.</summary>
// TODO: start-up settings
public sealed class SettingManager : SingletonData<SettingManager>
{
    /// <summary>For whom the main scene was loaded last.</summary>
    public string currentSceneName { get; set; } = "main";

    protected override void OnInit() { }
}
