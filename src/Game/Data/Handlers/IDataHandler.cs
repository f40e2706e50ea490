namespace Game.Data;

/// <summary>Serves one module: loads and saves the player's data.</summary>
public interface IDataHandler
{
    /// <param name="serverUserData">By table: its data as the server has it.</param>
    /// <param name="packUserData">
    /// By table: its text in an upload pack that the server does not have yet. Who cannot read his text takes it out.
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

    /// <summary>Gets table and text of what is saved for the server.</summary>
    Action<string, string>? packAction { get; set; }

    string? tableName { get; }

    /// <summary>A table of this module as it travels in the upload pack.</summary>
    string PackText(Dictionary<string, object?> table);
}
