namespace Game.App;

/// <summary>Where the player is; None until the main scene exists.</summary>
public enum GlobalSceneType { None, SceneTypeEdu, SceneTypeBattle, SceneTypeGameOver }
