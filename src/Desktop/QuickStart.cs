using Engine;
using Engine.Scenes;
using Engine.UI;
using Game.App;
using Game.Data;
using Game.Data.Tables;
using Game.Net;
using Game.UI;

namespace Desktop;

/// <summary>Reads the configuration and the saved game, then goes to the main scene.</summary>
// TODO: loading - the start scene, the loading scene and the account come before the main scene
internal static class QuickStart
{
    public const string Name = "QuickStart";

    public static void Register()
    {
        SceneLoader.Register(100, Name, Load);
        EducationController.Register();
    }

    private static void Load()
    {
        NTPManager.Instance.UseOwnClock();
        PackageBinders.BindAll();
        DatabaseManager.Instance.setSecretSourceKey("player");
        var modules = ModuleManager.Instance;
        LoadConfig(modules);
        foreach (var handler in modules.moduleConfigs.Values)
            LoadConfig(handler);
        modules.ReloadGameData(null);
        AccountDataHandler.Instance.dataRoot.userId ??= "player"; // nothing is saved for nobody
        SceneLoader.LoadAsync((int)SceneName.Education);
    }

    private static void LoadConfig(IConfigHandler handler)
    {
        handler.loadAsync = false;
        handler.LoadConfig();
    }
}
