namespace Game.Data;

/// <summary>Manages one module: loads and saves the player's data.</summary>
public interface IDataHandler
{
    /// <param name="serverUserData">The server's data, by table.</param>
    /// <param name="packUserData">
    /// Unsent texts of the upload pack, by table. A handler that can't read its text removes it.
    /// </param>
    void LoadUserData(Dictionary<string, object?>? serverUserData, Dictionary<string, object?>? packUserData);

    void ReloadUserData(Dictionary<string, object?>? serverUserData, Dictionary<string, object?>? packUserData);

    void CleanCacheData();

    void SaveCacheData();

    string? GetUserDataTable();

    void SetUserDataTable(string encryptString);

    string GetStringByEncrptUserData();

    Dictionary<string, object?>? GetDictionaryByDecryptUserData(string? str);

    void DropDB();

    HandleDataType handleDataType { get; }

    /// <summary>Gets the name and text of each table that is saved for the server.</summary>
    Action<string, string>? packAction { get; set; }

    string? tableName { get; }

    /// <summary>A table of this module in the form of the upload pack.</summary>
    string PackText(Dictionary<string, object?> table);
}
