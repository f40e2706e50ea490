/*
 * Holds the path of the collector's settings asset, starting at "Assets".
 */
namespace Game.App;

partial class PathTool
{
    public const string CollectorSettingFilePath = "Assets/AssetBundle/Config.asset";
}
