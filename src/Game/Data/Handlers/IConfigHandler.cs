namespace Game.Data;

/// <summary>Manages one module: loads its configuration file.</summary>
public interface IConfigHandler
{
    bool loadAsync { get; set; }

    /// <summary>Whether the latest load has ended, with a file or without.</summary>
    bool configLoaded { get; set; }

    void LoadConfig();

    /// <summary>Reads what the module puts off until somebody asks for it, so that the content check hears of every mistake.</summary>
    void ReadRest();

    void ChangeLanguage();

    void RemoveDelegate();

    string? configRelativeURL1 { get; }

    string? configRelativeURL2 { get; }
}
