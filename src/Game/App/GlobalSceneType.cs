namespace Game.App;

/// <summary>Where the player is; nowhere until the main scene exists.</summary>
public enum GlobalSceneType { None, SceneTypeEdu, SceneTypeBattle, SceneTypeGameOver }
