namespace Fernhoof.Scenery;

/// <summary>Puts its scene into the light of a weather, once everything in it is there.</summary>
public class ChangeLightingOnEnable : Component
{
    /// <summary>Name of the <see cref="eWeatherStatus"/>.</summary>
    public string loadFloader = "";

    protected override void OnStart()
    {
        if (World.FindComponent<ProfileHelper>() is not { } looks)
            return;

        int profile = looks.profiles.FindIndex(look => look.lightMap.ToString() == loadFloader);
        if (profile >= 0)
            looks.initialize(profile);
        else
            Log.Warning($"'{Owner.Path}' asks for the light of '{loadFloader}', which its scene doesn't have.");
    }
}
