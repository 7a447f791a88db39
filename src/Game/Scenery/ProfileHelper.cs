using System.Collections;
using System.Numerics;
using Engine.Rendering;

namespace MurvexHelper;

/// <summary>
/// Gives a scene the look of a weather: sky, fog, light, grading, materials and lamps. The profile at index i belongs to
/// weather i + 1. Snow and rain follow an object, such as the player's horse.
/// </summary>
public class ProfileHelper : MonoSingleton<ProfileHelper>
{
    private const int RainProfile = 3;
    private const int SnowProfile = 4;

    public List<RenderSettingInfo> profiles = [];
    public SceneObject? snow;
    public SceneObject? rain;
    public SceneObject? camera;

    private Light? m_light;
    private GroundFog? m_dynamicfog;
    private SceneObject? m_parent;

    // It belongs to its scene, and each scene has another.
    public ProfileHelper() => m_isDontDestroyOnLoad = false;

    public PostVolume? volume { get; private set; }

    public int profileId { get; private set; }

    public void initialize(PostVolume volume) => this.volume = volume;

    /// <summary>Applies a profile to the scene. Nothing for an index that the list does not have.</summary>
    public void initialize(int profileId)
    {
        if (profileId < 0 || profileId >= profiles.Count)
        {
            Log.Warning($"There is no profile {profileId}.");
            return;
        }

        this.profileId = profileId;
        volume = World.FindComponent<PostVolume>();
        m_light = World.FindComponent<Light>();
        m_dynamicfog = World.FindComponent<GroundFog>(includeInactive: true);

        RenderSettingInfo profile = profiles[profileId];
        SceneLook.Current = profile.toLook();

        setLightColor(profileId);
        setProfile(profileId);
        changeMaterials(profileId);
        setNIghtObjects(profileId);
        if (OptionHelper.instance.graphicQuality == eGraphicQuality.Low)
            m_dynamicfog?.Owner.SetActive(false);
        else
            StartRoutine(fogCoroutine(profileId));
    }

    public void setLightColor(int index)
    {
        if (!m_light.IsAlive())
            return;

        m_light.Color = profiles[index].lightColor;
        m_light.Intensity = profiles[index].intensity;
    }

    /// <summary>Changes the grading alone.</summary>
    public void setProfile(int index)
    {
        if (volume.IsAlive() && index >= 0 && index < profiles.Count)
            volume.Profile = profiles[index].profile;
    }

    public void changeMaterials(int index)
    {
        foreach (MaterialSwitch change in profiles[index].switchMats)
        {
            if (World.Find(change.switchName)?.GetComponent<Renderer>() is { } renderer
                && change.index >= 0 && change.index < renderer.Materials.Count
                && renderer.Materials[change.index].Name == change.originalName)
            {
                renderer.Materials[change.index] = change.switchMat;
            }
        }
    }

    /// <summary>Lights the lamps: objects below "BackGround" that are off by day.</summary>
    public void setNIghtObjects(int index)
    {
        SceneObject? background = World.Find("BackGround");
        foreach (string name in profiles[index].nightObjects)
            background?.Find(name)?.SetActive(true);
    }

    /// <summary>The mist appears once the scene stands.</summary>
    public IEnumerator fogCoroutine(int profileId)
    {
        yield return null;
        if (!m_dynamicfog.IsAlive())
            yield break;

        if (profiles[profileId].fogProfile is { } fogProfile)
            m_dynamicfog.Profile = fogProfile;
        m_dynamicfog.Owner.SetActive(false);
        yield return null;
        m_dynamicfog.OrNull()?.Owner.SetActive(true);
    }

    /// <summary>Starts the weather that the profile has, over this object from now on.</summary>
    public void swtichParent(SceneObject? parent)
    {
        swtichSnowParent(parent);
        swtichRainParent(parent);
    }

    public void swtichSnowParent(SceneObject? parent) => follow(snow, SnowProfile, parent);

    public void swtichRainParent(SceneObject? parent) => follow(rain, RainProfile, parent);

    public void swtichParentToCamera()
    {
        swtichSnowParentToCamera();
        swtichRainParentToCamera();
    }

    public void swtichSnowParentToCamera()
    {
        if (camera.IsAlive())
            swtichSnowParent(camera);
    }

    public void swtichRainParentToCamera()
    {
        if (camera.IsAlive())
            swtichRainParent(camera);
    }

    protected override void OnFixedUpdate()
    {
        if (!m_parent.IsAlive())
            return;

        align(snow, m_parent.Transform);
        align(rain, m_parent.Transform);
    }

    private void follow(SceneObject? weather, int profile, SceneObject? parent)
    {
        if (!weather.IsAlive() || profileId != profile)
            return;

        weather.SetActive(true);
        m_parent = parent;
    }

    /// <summary>Only the heading is taken over: rain falls down on a hill too.</summary>
    private static void align(SceneObject? weather, Transform parent)
    {
        if (!weather.IsAlive() || !weather.ActiveInHierarchy)
            return;

        weather.Transform.Position = parent.Position;
        weather.Transform.Rotation = Rotations.FromEuler(new Vector3(0f, Rotations.ToEuler(parent.Rotation).Y, 0f));
    }

    /// <summary>The look of one weather.</summary>
    public class RenderSettingInfo
    {
        public PostProfile profile = PostProfile.Plain;
        public GroundFogProfile? fogProfile;
        public SkyLook sky = new();
        public float skyExposure = 1f;
        public bool fogOn = true;
        public Color fogColor = Color.White;

        /// <summary>Metres at which nothing else is seen.</summary>
        public float fogDistance = 320f;

        public Color lightColor = Color.White;
        public Color ambientSkyColor = Color.Gray;
        public Color ambientEquatorColor = Color.Gray;
        public Color ambientGroundColor = Color.Gray;

        /// <summary>Chooses the light maps of a race track.</summary>
        public Fernhoof.Base.eWeatherStatus lightMap;

        public float intensity = 1f;
        public List<MaterialSwitch> switchMats = [];

        /// <summary>Names of what is switched on below "BackGround".</summary>
        public List<string> nightObjects = [];

        public SceneLook toLook() => new()
        {
            Sky = sky,
            SkyExposure = skyExposure,
            FogOn = fogOn,
            FogColor = fogColor,
            FogEnd = fogDistance,
            AmbientSky = ambientSkyColor,
            AmbientEquator = ambientEquatorColor,
            AmbientGround = ambientGroundColor,
        };
    }

    /// <summary>Another material for one slot of one object.</summary>
    public class MaterialSwitch
    {
        public Material switchMat = new();
        public string originalName = "";
        public string switchName = "";
        public int index;
    }
}
