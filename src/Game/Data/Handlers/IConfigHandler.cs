namespace Game.Data;

/// <summary>Manages one module: loads its configuration file.</summary>
public interface IConfigHandler
{
    bool loadAsync { get; set; }

    /// <summary>Whether the latest load has ended, with a file or without.</summary>
    bool configLoaded { get; set; }

    void LoadConfig();

    void ChangeLanguage();

    void RemoveDelegate();

    string? configRelativeURL1 { get; }

    string? configRelativeURL2 { get; }
}
